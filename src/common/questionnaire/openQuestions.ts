import { babiesApi, foodsTriedApi, mealsTriedApi } from '@/core/rest'
import { store } from '@/core/store'
import { type BabyRecord, isOnboardingComplete } from '@/model/babies'

const once = { subscribe: false }

/** The record of a baby whose parents haven't finished the questionnaire; nothing of one that needs none. */
export async function babyWithOpenQuestions(babyId: string): Promise<BabyRecord | undefined> {
  const { dispatch } = store
  const [baby, foods, meals] = await Promise.all([
    dispatch(babiesApi.endpoints.getBaby.initiate(babyId, once)).unwrap(),
    // Without these counts the baby's own answers decide.
    dispatch(foodsTriedApi.endpoints.getFoodsTried.initiate({ babyId }, once)),
    dispatch(mealsTriedApi.endpoints.getMealsTried.initiate({ babyId }, once)),
  ])
  const tracked = (foods.data?.foods?.foodsTriedCount ?? 0) + (meals.data?.meals?.recipesTriedCount ?? 0)
  return isOnboardingComplete(baby, { hasTrackedFoodsOrMeals: tracked > 0 }) ? undefined : baby
}
