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

/**
 * The foods of meals that the service has given their moment itself, told by the logs that there were before; nothing
 * unless each of the meals has a new one.
 */
export function foodsOfNewMeals({ recipes }: MealLogs, recipeIds: readonly string[], earlierLogIds: readonly string[]) {
  const taken = new Set(earlierLogIds)
  const logs = recipeIds.map((recipeId) => {
    const log = recipes.find((recipe) => recipe.recipeId === recipeId)?.logs.find(({ id }) => !taken.has(id))
    if (log) taken.add(log.id)
    return log
  })
  return logs.every((log) => log !== undefined)
    ? logs.flatMap(({ customFoodIds }) => customFoodIds.map((food) => ({ food })))
    : undefined
}
