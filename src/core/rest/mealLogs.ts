import type { EatenFood, MealLog, MealLogs } from '@/model/logs'

export type NewMealLog = {
  recipeId: string
  calendarKey: string
  ts: number
  notes?: string
  reactions?: string[]
  /** The foods of the recipe that were eaten. */
  customFoodIds?: EatenFood[]
  /** Those of them that carry an allergen. */
  foodReactionsIds?: string[]
}

/** A meal that was just logged. */
export const findMealLog = (
  { recipes }: MealLogs,
  { recipeId, ts, notes = '' }: Pick<NewMealLog, 'recipeId' | 'ts' | 'notes'>,
): MealLog | undefined =>
  recipes.find((recipe) => recipe.recipeId === recipeId)?.logs.find((log) => log.ts === ts && log.notes === notes)

/** The foods of a meal that the service has given its moment itself, told by the logs that there were before. */
export const foodsOfNewMeal = ({ recipes }: MealLogs, recipeId: string, earlierLogIds: readonly string[]) =>
  recipes
    .find((recipe) => recipe.recipeId === recipeId)
    ?.logs.find(({ id }) => !earlierLogIds.includes(id))
    ?.customFoodIds.map((food) => ({ food }))
