import { askNow, babiesApi, foodsTriedApi, mealsTriedApi } from '@/core/rest'
import { store } from '@/core/store'
import type { BabyRecord } from '@/model/babies'
import { isOnboardingComplete } from './isOnboardingComplete'

/** Asked as the app begins, when pages ask for the same. */
const ON_ITS_WAY = 0

/** The record of a baby whose parents haven't finished the questionnaire; nothing of one that needs none. */
export async function babyWithOpenQuestions(babyId: string): Promise<BabyRecord | undefined> {
  const { dispatch, getState } = store
  const { getBaby } = babiesApi.endpoints
  // One that has been finished stays so.
  if (isOnboardingComplete(getBaby.select(babyId)(getState()).data, { hasTrackedFoodsOrMeals: false })) return undefined
  const baby = await dispatch(askNow(getBaby, babyId, ON_ITS_WAY)).unwrap()
  if (isOnboardingComplete(baby, { hasTrackedFoodsOrMeals: false })) return undefined
  const { getFoodsTried } = foodsTriedApi.endpoints
  const { getMealsTried } = mealsTriedApi.endpoints
  await Promise.all([
    dispatch(askNow(getFoodsTried, { babyId }, ON_ITS_WAY)),
    dispatch(askNow(getMealsTried, { babyId }, ON_ITS_WAY)),
  ])
  // After a refusal the last counts still tell of something; without any the baby's own answers decide.
  const { foods } = getFoodsTried.select({ babyId })(getState()).data ?? {}
  const { meals } = getMealsTried.select({ babyId })(getState()).data ?? {}
  const tracked = (foods?.foodsTriedCount ?? 0) + (meals?.recipesTriedCount ?? 0)
  return tracked > 0 ? undefined : baby
}
