/*
 * Builds the document under which a food is searched, filtered and shown, in the language of the
 * view. foodDocument copies plain fields and resolves type names, dates and pictures. Its count of
 * related meals comes from relatedRecipeIds, which takes the food's own list or else asks
 * recipesHolding.
 */
import { catalogue, type Food, foodTypeById, type Group, recipeById } from '../catalogue'
import { monthsOf } from '../derived/age'
import { daysBefore, type EntryPicture, entryPicture, type View } from '../view'

/**
 * The filter keeps a record of these same keys, so a field added here has to be added there for
 * the types to hold.
 */
export type FoodDocument = {
  id: string
  objectID: string
  title: string
  slug: string
  foodType: string[]
  allergenFree?: Group[]
  nutritionRating: number
  prepTime: number
  poopFriendly: boolean
  ironRich: boolean
  /** "6 months", also in the Spanish collection */
  eaterExperience: string
  content: string[]
  /** seconds */
  createdAt: number
  relatedRecipesCount?: number
  rank: number
  contentType: 'pageFood'
  featureImage: EntryPicture
}

/**
 * Filled at the first request for a food without its own list and then kept, so later changes to
 * the catalogue's recipes would not show.
 */
let recipesWithFood: Map<string, string[]> | undefined

const recipesHolding = (foodId: string): string[] => {
  if (!recipesWithFood) {
    recipesWithFood = new Map()
    for (const recipe of catalogue.recipes) {
      for (const food of recipe.foods) recipesWithFood.set(food, [...(recipesWithFood.get(food) ?? []), recipe.id])
    }
  }
  return recipesWithFood.get(foodId) ?? []
}

/** The meals for the youngest first: the app shows them as they come, to parents of babies of any age. */
export const relatedRecipeIds = (food: Food): string[] =>
  (food.relatedRecipes ?? recipesHolding(food.id))
    .flatMap((id) => recipeById.get(id) ?? [])
    .sort((a, b) => monthsOf(a.age) - monthsOf(b.age))
    .map(({ id }) => id)

/**
 * Optional fields are left out rather than set to undefined, so a food with a hidden count has no
 * relatedRecipesCount at all.
 */
export const foodDocument = (food: Food, view: View): FoodDocument => ({
  id: food.id,
  objectID: food.id,
  title: food.title[view.language],
  slug: food.slug,
  foodType: food.types.flatMap((id) => foodTypeById.get(id)?.name[view.language] ?? []),
  ...(food.allergenFree && { allergenFree: food.allergenFree }),
  nutritionRating: food.nutritionRating,
  prepTime: food.prepTime,
  poopFriendly: food.poopFriendly,
  ironRich: food.ironRich,
  eaterExperience: food.eaterExperience,
  content: food.sections.flatMap((section) => section.title?.[view.language] ?? []),
  createdAt: daysBefore(view.now, food.createdDaysAgo).getTime() / 1000,
  ...(!food.hideRelatedCount && { relatedRecipesCount: relatedRecipeIds(food).length }),
  rank: food.rank,
  contentType: 'pageFood',
  // The index always holds a picture, also for a food whose page has none.
  featureImage: entryPicture(food.listed, view),
})
