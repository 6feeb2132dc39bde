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

/** Clocks of phones and services differ a little, and a parent may have waited before trying again. */
const JUST_NOW = 5 * 60

/** Of a meal that the service has given its moment itself. */
export const wasJustLogged = ({ recipes }: MealLogs, recipeId: string): boolean =>
  recipes.some(
    (recipe) => recipe.recipeId === recipeId && recipe.logs.some(({ ts }) => ts > Date.now() / 1000 - JUST_NOW),
  )
