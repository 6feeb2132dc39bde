/*
 * Appends meals to a baby's plan under one shared moment; a call that adds nothing leaves both
 * plan timestamps as they were.
 */
import type { Baby, Occasion, PlannedMeal } from '../state/types'

/** Each meal once a day. */
export const planMeals = (baby: Baby, { now }: Occasion, meals: Omit<PlannedMeal, 'addedAt'>[]) => {
  const moment = now.toISOString()
  for (const meal of meals) {
    if (baby.plan.some(({ date, recipeId }) => date === meal.date && recipeId === meal.recipeId)) continue
    baby.plan.push({ ...meal, addedAt: moment })
    baby.planCreatedAt ??= moment
    baby.planUpdatedAt = moment
  }
}
