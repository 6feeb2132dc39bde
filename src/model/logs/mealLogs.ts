import { dayOfLog, secondsOfLog } from '../days'

export type EatenFood = { id: string; title: string }

/** A meal log as the service stores it. */
export type MealLog = {
  id: string
  calendarKey: string
  ts: number
  notes: string
  reactions: string[]
  customFoodIds: EatenFood[]
}

export type MealLogs = { recipes: { recipeId: string; logs: MealLog[] }[] }

/** One meal eaten, as screens read it. */
export type EatenMeal = { recipeId: string } & MealLog

const readBefore = new WeakMap<MealLogs['recipes'], readonly EatenMeal[]>()

/** All meals, newest first. An answer is read once, however many screens ask. */
export function readMealLogs(recipes: MealLogs['recipes']): readonly EatenMeal[] {
  const known = readBefore.get(recipes)
  if (known) return known
  const meals = recipes
    .flatMap(({ recipeId, logs }) =>
      (logs ?? []).map((log: Partial<MealLog> & Pick<MealLog, 'id'>): EatenMeal => {
        const ts = secondsOfLog(log.ts)
        return {
          id: log.id,
          recipeId,
          ts,
          calendarKey: dayOfLog(log.calendarKey, ts),
          notes: log.notes ?? '',
          reactions: log.reactions ?? [],
          customFoodIds: log.customFoodIds ?? [],
        }
      }),
    )
    .sort((one, other) => other.ts - one.ts)
  readBefore.set(recipes, meals)
  return meals
}
