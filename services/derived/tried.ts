/*
 * Reduces the logs to distinct foods and meals and derives the milestones from the foods.
 */
import { foodById, foodTypeById, type Group } from '../catalogue'
import { GROUPS } from '../catalogue/types'
import { CATCH_ALL_FOOD } from '../state/customFoods'
import type { Baby } from '../state/types'

/** In the order of the first log. */
export const triedFoods = (baby: Baby): string[] => [...new Set(baby.foodLogs.map(({ foodId }) => foodId))]

export const triedRecipes = (baby: Baby): string[] => [...new Set(baby.mealLogs.map(({ recipeId }) => recipeId))]

/**
 * The catch-all food and ids outside the catalogue have no entry here, yet they stay in
 * foodsTriedIds.
 */
const triedEntries = (baby: Baby) =>
  triedFoods(baby).flatMap((id) => (id === CATCH_ALL_FOOD ? [] : (foodById.get(id) ?? [])))

const triedFoodTypes = (baby: Baby): string[] => [
  ...new Set(triedEntries(baby).flatMap(({ types }) => types.flatMap((id) => foodTypeById.get(id)?.name.en ?? []))),
]

/** A food without the list says nothing about allergens. */
const triedAllergens = (baby: Baby): Group[] => {
  // An empty list is dropped like a missing one; otherwise it would mark every group as tried.
  const lists = triedEntries(baby).flatMap(({ allergenFree }) => (allergenFree?.length ? [allergenFree] : []))
  // A group counts once a single tried food is not free of it, and the result keeps the order of
  // GROUPS.
  return GROUPS.filter((group) => lists.some((free) => !free.includes(group)))
}

export const milestones = (baby: Baby) => ({
  foodsTriedIds: triedFoods(baby),
  foodTypesTried: triedFoodTypes(baby),
  allergensTried: triedAllergens(baby),
})
