import type { Baby, Moment } from '../state/types'

/** Says whether a food or a meal was logged since a moment, by when the log was written. */
export type Eaten = { food(id: string, since: Moment): boolean; recipe(id: string, since: Moment): boolean }

const latest = <T extends { createdAt: Moment }>(logs: T[], idOf: (log: T) => string) => {
  const moments = new Map<string, Moment>()
  for (const log of logs) {
    const id = idOf(log)
    if ((moments.get(id) ?? '') < log.createdAt) moments.set(id, log.createdAt)
  }
  return (id: string, since: Moment) => (moments.get(id) ?? '') >= since
}

export const eatenBy = (baby: Baby): Eaten => ({
  food: latest(baby.foodLogs, ({ foodId }) => foodId),
  recipe: latest(baby.mealLogs, ({ recipeId }) => recipeId),
})
