/*
 * Watches for answered requests that create or delete a log and reports them, then passes every
 * action on unchanged.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { BRAZE_EVENTS, logCustomEvent, MIXPANEL_EVENTS, mixpanelGetPeople } from '@/core/reports'
import { trackerApi } from '@/core/rest'

const isLogCreated = trackerApi.endpoints.createLog.matchFulfilled
const isLogDeleted = trackerApi.endpoints.deleteLog.matchFulfilled

/** Keeps the count of logged foods in the parent's profile at the analytics services. */
export const trackerAnalyticsMiddleware: Middleware = () => (next) => (action) => {
  // An answer without a `key` is not counted.
  if (isLogCreated(action) && action.payload.key) {
    const now = new Date().toISOString()
    const people = mixpanelGetPeople()
    logCustomEvent(BRAZE_EVENTS.IngredientTried, { ingredient_id: action.payload.food.id })
    people.increment(MIXPANEL_EVENTS.TrackedItems, 1)
    // `setOnce` keeps the first date, while `set` below overwrites the last one.
    people.setOnce(MIXPANEL_EVENTS.FirstTrackedItem, now)
    people.set({ [MIXPANEL_EVENTS.LastTrackedItem]: now })
  }
  // The id comes from the arguments of the request, not from its answer.
  if (isLogDeleted(action) && action.meta.arg.originalArgs.id) {
    mixpanelGetPeople().increment(MIXPANEL_EVENTS.TrackedItems, -1)
  }
  return next(action)
}
