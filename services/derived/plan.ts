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
