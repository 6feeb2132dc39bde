import { landOnQuestionnaire, landOnTabs } from '@/core/navigation/landing'
import { babiesApi, foodsTriedApi, mealsTriedApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { isOnboardingComplete } from '@/model/babies'

const once = { subscribe: false }

/** Brings a parent who has just signed in to the tabs, or to the questionnaire while the baby still needs it. */
export async function land(): Promise<void> {
  const { dispatch, getState } = store
  const babyId = selectActiveBabyId(getState())
  if (!babyId) return landOnTabs()
  const [baby, foods, meals] = await Promise.all([
    dispatch(babiesApi.endpoints.getBaby.initiate(babyId, once)).unwrap(),
    // Without these counts the baby's own answers decide.
    dispatch(foodsTriedApi.endpoints.getFoodsTried.initiate({ babyId }, once)),
    dispatch(mealsTriedApi.endpoints.getMealsTried.initiate({ babyId }, once)),
  ])
  const tracked = (foods.data?.foods?.foodsTriedCount ?? 0) + (meals.data?.meals?.recipesTriedCount ?? 0)
  if (isOnboardingComplete(baby, { hasTrackedFoodsOrMeals: tracked > 0 })) landOnTabs()
  else landOnQuestionnaire()
}
