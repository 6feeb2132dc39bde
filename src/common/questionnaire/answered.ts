/*
 * Lays answers over what the service says about a baby. Two pure functions merge them, one into
 * the baby's record and one into its allergen statuses, and the middleware applies both at two
 * moments: to a response before it reaches the reducers, and to cached data once new answers are
 * kept. Responses thus can't hide answers that are still waiting to be sent.
 */
import type { Middleware, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { babiesApi, stagesApi } from '@/core/rest'
import type { RootState } from '@/core/store'
import { type BabyAllergenStatus, toAllergenId } from '@/model/allergens'
import type { BabyRecord, OnboardingAnswersUpdate } from '@/model/babies'
import { answersKept, selectKeptAnswers } from './keptAnswers'

const NONE = 'none'

/** A baby's record with what was answered about it. No allergy that it names is taken away. */
export function withAnswers(baby: BabyRecord, answers: OnboardingAnswersUpdate): BabyRecord {
  const { allergens, medicalConcerns, currentScreen, doctorOrder } = answers
  const all = [...new Set([...(baby.allergens ?? []), ...(allergens ?? [])])]
  // 'none' gives way to a real allergy: 'Fish' on record and 'none' answered leave 'Fish', while
  // 'none' alone stays.
  const named = all.filter((name) => name !== NONE)
  return {
    ...baby,
    ...(allergens && { allergens: named.length > 0 ? named : all }),
    onboardingV2: {
      ...baby.onboardingV2,
      ...(medicalConcerns && { medical_concerns: [...medicalConcerns] }),
      ...(currentScreen && { current_screen: currentScreen }),
      ...(doctorOrder && { doctor_order: [...doctorOrder] }),
    },
  }
}

/** The same for how far its allergens are. */
export function withAllergies<Status extends BabyAllergenStatus>(
  statuses: readonly Status[],
  { allergens = [] }: OnboardingAnswersUpdate,
): Status[] {
  const ids = allergens.map(toAllergenId)
  // Names are compared by id, so spelling such as 'Egg' and 'egg' doesn't matter.
  return statuses.map((status) =>
    ids.includes(toAllergenId(status.name)) ? { ...status, status: 'allergic' } : status,
  )
}

const { getBaby } = babiesApi.endpoints
const { getCurrentSkills } = stagesApi.endpoints

/** What was answered counts at once, everywhere, also as long as the service doesn't know it yet. */
export const answeredMiddleware: Middleware<object, RootState, ThunkDispatch<RootState, unknown, UnknownAction>> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const answersOf = (babyId: string) => selectKeptAnswers(getState()).find((kept) => kept.babyId === babyId)?.data
    if (getBaby.matchFulfilled(action)) {
      const answers = answersOf(action.meta.arg.originalArgs)
      // The payload is changed before next, so the cache never holds the record without the kept
      // answers.
      return next(answers ? { ...action, payload: withAnswers(action.payload, answers) } : action)
    }
    if (getCurrentSkills.matchFulfilled(action)) {
      const answers = answersOf(action.meta.arg.originalArgs.babyId)
      const { babyAllergens } = action.payload
      if (!answers || !babyAllergens) return next(action)
      return next({ ...action, payload: { ...action.payload, babyAllergens: withAllergies(babyAllergens, answers) } })
    }
    // The reducers run first: the answers are in the state before the caches are patched, and
    // later responses are merged with them too.
    const result = next(action)
    if (answersKept.match(action)) {
      const { babyId, data } = action.payload
      // Only the newly given part is merged, as earlier answers are in the cached record already;
      // without a cached record nothing happens.
      dispatch(babiesApi.util.updateQueryData('getBaby', babyId, (baby) => withAnswers(baby, data)))
      dispatch(
        stagesApi.util.updateQueryData('getCurrentSkills', { babyId }, (skills) => {
          if (skills.babyAllergens) skills.babyAllergens = withAllergies(skills.babyAllergens, data)
        }),
      )
    }
    return result
  }
