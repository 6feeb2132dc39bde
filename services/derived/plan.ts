import { dayOf } from '../state/days'
import type { Baby, Day, PlannedMeal } from '../state/types'

/** Days ascending, the meals of a day in the order in which they were added; a day without meals has no key. */
export const planByDay = (baby: Baby, from: Day = ''): Record<Day, PlannedMeal[]> => {
  const days: Record<Day, PlannedMeal[]> = {}
  for (const meal of baby.plan.toSorted((a, b) => a.date.localeCompare(b.date))) {
    if (meal.date < from) continue
    days[meal.date] ??= []
    days[meal.date]?.push(meal)
  }
  return days
}

/** Each time a meal is cooked completes one planned day of it: the first open one, from the day of the log on. */
export const cookedPlans = (baby: Baby, timeZone: string): ReadonlySet<PlannedMeal> => {
  const plan = baby.plan.toSorted((a, b) => a.date.localeCompare(b.date))
  const cooked = new Set<PlannedMeal>()
  for (const { recipeId, createdAt } of baby.mealLogs) {
    const day = dayOf(new Date(createdAt), timeZone)
    const next = plan.find(
      (meal) => meal.recipeId === recipeId && meal.addedAt <= createdAt && meal.date >= day && !cooked.has(meal),
    )
    if (next) cooked.add(next)
  }
  return cooked
}
