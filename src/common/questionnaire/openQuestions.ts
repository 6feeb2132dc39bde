import { babiesApi, foodsTriedApi, forceRefetch, mealsTriedApi } from '@/core/rest'
import { store } from '@/core/store'
import { type BabyRecord, isOnboardingComplete } from '@/model/babies'

/** The record of a baby whose parents haven't finished the questionnaire; nothing of one that needs none. */
export async function babyWithOpenQuestions(babyId: string): Promise<BabyRecord | undefined> {
  const { dispatch, getState } = store
  const { getBaby } = babiesApi.endpoints
  // One that has been finished stays so.
  if (isOnboardingComplete(getBaby.select(babyId)(getState()).data, { hasTrackedFoodsOrMeals: false })) return undefined
  const baby = await dispatch(getBaby.initiate(babyId, forceRefetch)).unwrap()
  if (isOnboardingComplete(baby, { hasTrackedFoodsOrMeals: false })) return undefined
  // Without these counts the baby's own answers decide.
  const [foods, meals] = await Promise.all([
    dispatch(foodsTriedApi.endpoints.getFoodsTried.initiate({ babyId }, forceRefetch)),
    dispatch(mealsTriedApi.endpoints.getMealsTried.initiate({ babyId }, forceRefetch)),
  ])
  const tracked = (foods.data?.foods?.foodsTriedCount ?? 0) + (meals.data?.meals?.recipesTriedCount ?? 0)
  return tracked > 0 ? undefined : baby
}
