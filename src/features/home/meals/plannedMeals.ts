import { sendMealLog } from '@/common/logging/sendMealLog'
import type { WatchBadges } from '@/common/milestones'
import { foodsAdded, NOT_MARKED } from '@/common/path'
import { mealPlanApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import type { PlannedMeal } from './homeMeals'

/** Logs a meal of the plan, and looks whether it has earned a badge. False when it is refused. */
export async function logPlannedMeal(
  babyId: string,
  { sys, foodsCollection }: PlannedMeal,
  watchBadges: WatchBadges,
): Promise<boolean> {
  const showBadges = watchBadges()
  const foods = await sendMealLog(babyId, sys.id, (earlierLogIds) =>
    store.dispatch(trackerApi.endpoints.logRecipe.initiate({ babyId, recipeId: sys.id, earlierLogIds })),
  )
  if (!foods) {
    CustomToast.show({ type: 'error', message: NOT_MARKED })
    return false
  }
  const added = foodsAdded(foodsCollection?.items.length ?? 0)
  CustomToast.show({ message: `${added} \n${translate('tastara.mealPlanWeek.markAsDoneSuccess')}` })
  showBadges(foods)
  return true
}

/** Takes a meal from every day of the plan. False when a day is left. */
export async function removeFromPlan(babyId: string, { sys, allMealPlanDates }: PlannedMeal): Promise<boolean> {
  const { removeMealFromPlan } = mealPlanApi.endpoints
  const answers = await Promise.all(
    allMealPlanDates.map((date) =>
      store.dispatch(removeMealFromPlan.initiate({ babyId, mealToRemove: { recipeId: sys.id, date } })),
    ),
  )
  const isGone = answers.every(({ error }) => !error)
  if (isGone) CustomToast.show({ message: translate('tastara.mealPlanWeek.deleteMealSuccess') })
  return isGone
}
