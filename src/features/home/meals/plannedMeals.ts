import { sendMealLog } from '@/common/logging/sendMealLog'
import type { WatchBadges } from '@/common/milestones'
import { foodsAdded, tellThatNotMarked } from '@/common/path'
import { mealPlanApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import type { PlannedMeal } from './homeMeals'

const tell = (text1: string, text2?: string) => CustomToast.show({ type: 'success', text1, text2 })

/** Logs a meal of the plan, and looks whether it has earned a badge. */
export async function logPlannedMeal(
  babyId: string,
  { sys, foodsCollection }: PlannedMeal,
  watchBadges: WatchBadges,
): Promise<void> {
  const showBadges = watchBadges()
  const foods = await sendMealLog(babyId, sys.id, (earlierLogIds) =>
    store.dispatch(trackerApi.endpoints.logRecipe.initiate({ babyId, recipeId: sys.id, earlierLogIds })),
  )
  if (!foods) return tellThatNotMarked()
  tell(foodsAdded(foodsCollection?.items.length ?? 0), translate('tastara.mealPlanWeek.markAsDoneSuccess'))
  showBadges(foods)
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
  if (isGone) tell(translate('tastara.mealPlanWeek.deleteMealSuccess'))
  return isGone
}
