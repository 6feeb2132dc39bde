import {
  type Food,
  foodById,
  foodTypeById,
  type PathSkill,
  type Picture,
  type Recipe,
  recipeById,
  type Serie,
  serieById,
  videoById,
} from '../catalogue'
import type { ItemStatus, SkillState } from '../derived/skills'
import { customFoodTitle } from '../state/customFoods'
import type { Baby, FoodLog } from '../state/types'
import { pictureUrl, protocolRelativeUrl, type View } from '../view'

export const contentPicture = (picture: Picture, view: View) => ({ image: { url: pictureUrl(picture, view) } })

/** Answers that must hold a picture get a plain one where the catalogue has none. */
export const recipePicture = ({ picture, slug }: Recipe): Pick<Picture, 'path'> =>
  picture ?? { path: `/recipes/${slug}.png` }

export const foodPicture = ({ picture, slug }: Food): Pick<Picture, 'path'> => picture ?? { path: `/foods/${slug}.png` }

export const foodsOf = (recipe: Recipe): Food[] => recipe.foods.flatMap((id) => foodById.get(id) ?? [])

export const typeNames = (food: Food, language: View['language']) =>
  food.types.flatMap((id) => foodTypeById.get(id)?.name[language] ?? [])

export const mealRecord = (recipe: Recipe, view: View) => ({
  sys: { id: recipe.id },
  title: recipe.title[view.language],
  cookTime: recipe.cookTime,
  allergens: recipe.allergens,
  dietary: recipe.dietary,
  featureImage: { image: { url: pictureUrl(recipePicture(recipe), view) } },
  foodsCollection: {
    items: foodsOf(recipe).map(({ id, title }) => ({ sys: { id }, title: title[view.language] })),
  },
})

export const foodOption = (food: Food, view: View) => ({
  sys: { id: food.id },
  title: food.title[view.language],
  slug: food.slug,
  attributes: { allergenFree: food.allergenFree ?? [] },
  foodTypeCollection: {
    items: food.types.flatMap((id) => {
      const type = foodTypeById.get(id)
      return type ? [{ sys: { id }, name: type.name[view.language] }] : []
    }),
  },
  featureImage: food.picture && contentPicture(food.picture, view),
})

/** The food that carries a series' allergen. */
const allergenFood = (food: Food, view: View) => {
  const { sys, ...option } = foodOption(food, view)
  return { id: sys.id, ...option }
}

/** Most addresses are whole; one series keeps its own without a scheme. */
export const allergenImage = ({ allergenImage: path }: Serie, view: View) =>
  path.startsWith('//') ? protocolRelativeUrl({ path: path.slice(1) }, view) : pictureUrl({ path }, view)

export const serieRecord = (serie: Serie, view: View) => {
  const food = foodById.get(serie.foodId)
  return {
    title: serie.title[view.language],
    allergen: serie.allergen,
    isRequired: serie.isRequired,
    allergenImage: allergenImage(serie, view),
    ...(food && { allergenFood: allergenFood(food, view) }),
  }
}

const skillTexts = ({ texts }: PathSkill, view: View) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[view.language]]))

type Standing = Pick<SkillState, 'completedCount' | 'progress'> & {
  status: 'completed' | 'not_started' | 'in_progress'
}

export const skillHead = (skill: PathSkill, standing: Standing, view: View) => ({
  ...skillTexts(skill, view),
  skillId: skill.id,
  title: skill.title[view.language],
  shortDescription: skill.shortDescription[view.language],
  ...(skill.image && { image: pictureUrl(skill.image, view) }),
  completionQuantity: skill.completionQuantity,
  completionType: skill.completionType,
  minimumFoodsRequired: skill.minimumFoodsRequired,
  minimumFoodsMessage: skill.minimumFoodsMessage[view.language],
  isOnlyAllergen: skill.isOnlyAllergen,
  ...standing,
})

const skillMeal = (
  { id, ...state }: { id: string; isFromSkill: boolean; isFromSerie: boolean; status: ItemStatus },
  view: View,
) => {
  const recipe = recipeById.get(id)
  return recipe ? [{ ...mealRecord(recipe, view), ...state }] : []
}

export const skillRecord = (state: SkillState, view: View) => {
  const { skill, stored, isFinished, completedCount, progress } = state
  const status = isFinished ? ('completed' as const) : ('in_progress' as const)
  return {
    ...skillHead(skill, { completedCount, progress, status }, view),
    createdAt: stored.createdAt,
    updatedAt: stored.updatedAt,
    foods: state.foods.flatMap(({ id, isFromSkill, status }) => {
      const food = foodById.get(id)
      if (!food) return []
      return [
        {
          id,
          title: food.title[view.language],
          image: protocolRelativeUrl(foodPicture(food), view),
          allergens: food.allergenFree ?? [],
          foodType: typeNames(food, view.language),
          isFromSkill,
          status,
        },
      ]
    }),
    recipes: state.recipes.flatMap((meal) =>
      skillMeal(meal, view).map((record) => ({ ...record, isFromCompletedSkill: false })),
    ),
    series: state.series.flatMap(({ id, isFromSkill, status, recipes }) => {
      const serie = serieById.get(id)
      if (!serie) return []
      return [
        {
          id,
          ...serieRecord(serie, view),
          isFromSkill,
          status,
          recipes: recipes.flatMap((meal) => {
            const recipe = recipeById.get(meal.id)
            return recipe ? [{ ...mealRecord(recipe, view), status: meal.status }] : []
          }),
        },
      ]
    }),
  }
}

export const leftoverRecord = (
  { skill, meal }: { skill: PathSkill; meal: Parameters<typeof skillMeal>[0] },
  view: View,
) =>
  skillMeal(meal, view).map((record) => ({
    ...record,
    isFromCompletedSkill: true,
    fromSkill: { skillId: skill.id, skillTitle: skill.title[view.language] },
  }))

const plainDocument = (text: string) => ({
  nodeType: 'document',
  data: {},
  content: text
    ? [{ nodeType: 'paragraph', data: {}, content: [{ nodeType: 'text', value: text, marks: [], data: {} }] }]
    : [],
})

export const introVideos = (skill: PathSkill, view: View) => ({
  items: (skill.videos ?? []).flatMap((id) => {
    const video = videoById.get(id)
    if (!video) return []
    const caption = video.caption?.[view.language] ?? ''
    return [
      {
        __typename: 'Video',
        vimeoUrl: video.vimeoUrl,
        videoDuration: video.duration ?? null,
        title: video.title[view.language],
        caption,
        captionRichText: plainDocument(caption),
      },
    ]
  }),
})

/** The one form in which every answer reports a logged food. */
export const loggedFood = (baby: Baby, log: FoodLog, view: View) => {
  const food = foodById.get(log.foodId)
  const title = customFoodTitle(log.notes) ?? food?.title[view.language] ?? ''
  const categories = food ? typeNames(food, 'en').map((name) => ({ name })) : []
  return {
    babyId: baby.id,
    baby: { id: baby.id },
    food: { id: log.foodId },
    log: { id: log.id },
    title,
    favourite: log.favourite,
    categories,
    item: {
      id: log.foodId,
      babyId: baby.id,
      title,
      favourite: log.favourite,
      tryAgain: log.tryAgain,
      reactions: log.reactions,
      notes: log.notes,
      calendarKey: log.calendarKey,
      ts: log.ts,
      categories,
      attributes: { allergens: food?.allergenFree ?? [] },
    },
  }
}
