import { foodsAdded, tellThatNotMarked } from '@/common/path'
import { stagesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import type { PlannedMeal } from './homeMeals'

const tell = (text1: string, text2?: string) => CustomToast.show({ type: 'success', text1, text2 })

/** Logs a meal of the plan. False when the service refuses. */
export async function logPlannedMeal(babyId: string, { sys, foodsCollection }: PlannedMeal): Promise<boolean> {
  const { error } = await store.dispatch(trackerApi.endpoints.logRecipe.initiate({ babyId, recipeId: sys.id }))
  if (error) tellThatNotMarked()
  else tell(foodsAdded(foodsCollection?.items.length ?? 0), translate('tastara.mealPlanWeek.markAsDoneSuccess'))
  return !error
}

/** Takes a meal from every day of the plan. False when a day is left. */
export async function removeFromPlan(babyId: string, { sys, allMealPlanDates }: PlannedMeal): Promise<boolean> {
  const { removeMealFromPlan } = stagesApi.endpoints
  const answers = await Promise.all(
    allMealPlanDates.map((date) =>
      store.dispatch(removeMealFromPlan.initiate({ babyId, mealToRemove: { recipeId: sys.id, date } })),
    ),
  )
  const isGone = answers.every(({ error }) => !error)
  if (isGone) tell(translate('tastara.mealPlanWeek.deleteMealSuccess'))
  return isGone
}
