/*
 * Turns a skill's derived state and its catalogue entries into the plain objects that the routes
 * answer with. Texts are picked in view.language, while entries named by id are looked up in the
 * catalogue maps. An id the catalogue does not hold yields an empty array inside flatMap, so the
 * entry drops out instead of leaving a gap.
 */
import { foodById, type PathSkill, recipeById, serieById, videoById } from '../catalogue'
import type { ItemStatus, SkillState } from '../derived/skills'
import { pictureUrl, protocolRelativeUrl, type View } from '../view'
import { foodPicture, mealRecord, serieRecord, typeNames } from './records'

const skillTexts = ({ texts }: PathSkill, view: View) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[view.language]]))

type Standing = Pick<SkillState, 'completedCount' | 'progress'> & {
  status: 'completed' | 'not_started' | 'in_progress'
}

/**
 * The skill's texts are spread first and the standing last: a named field here replaces a text
 * with the same key, and the standing replaces both. A skill without an image gets no image key at
 * all.
 */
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

/**
 * Gives one record or none, so that callers can flatten or map the result without a test for a
 * missing recipe. The state comes after the meal record and wins where keys coincide.
 */
const skillMeal = (
  { id, ...state }: { id: string; isFromSkill: boolean; isFromSerie: boolean; status: ItemStatus },
  view: View,
) => {
  const recipe = recipeById.get(id)
  return recipe ? [{ ...mealRecord(recipe, view), ...state }] : []
}

export const skillRecord = (state: SkillState, view: View) => {
  const { skill, stored, isFinished, completedCount, progress } = state
  // A built skill counts as in progress even with a completedCount of 0; "not_started" never comes
  // from here.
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
            // Meals within a series carry only their status, not the isFromSkill and isFromSerie
            // flags that skillMeal would spread into them.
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

/**
 * Empty text gives a document without content rather than one that holds an empty paragraph.
 */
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
