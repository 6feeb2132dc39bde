import type { Middleware } from '@reduxjs/toolkit'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { babiesApi, stagesApi } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import type { RootState } from '@/core/store'

const isBabyCreated = stagesApi.endpoints.createBabyV3.matchFulfilled
const isBabyDeleted = babiesApi.endpoints.deleteBaby.matchFulfilled

const cachedBabies = (state: RootState): string[] => babiesApi.endpoints.getBabies.select()(state).data ?? []

/** A new baby becomes the active one; when a baby goes, another takes its place. Both before the action itself lands, while the cached list is still the old one. */
export const babyLifecycleMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  if (isBabyCreated(action) && action.payload.id) {
    store.dispatch(setActiveBabyId(action.payload.id))
    trackPostHog(POSTHOG_EVENTS.babyAdded, {
      babyId: action.payload.id,
      babyName: action.meta.arg.originalArgs.name ?? '',
      countOfBabies: cachedBabies(store.getState()).length + 1,
    })
  }
  if (isBabyDeleted(action)) {
    const deleted = action.meta.arg.originalArgs
    const other = deleted ? cachedBabies(store.getState()).find((id) => id !== deleted) : undefined
    if (other) store.dispatch(setActiveBabyId(other))
  }
  return next(action)
}
