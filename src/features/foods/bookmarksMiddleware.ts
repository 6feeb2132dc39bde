/*
 * Watches the store's actions for bookmarks that the service has saved or deleted, and reports
 * them to event analytics. Requests that are pending or have failed match neither check, so they
 * aren't counted.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { MIXPANEL_EVENTS, mixpanelGetPeople, trackMixpanel } from '@/core/reports'
import { bookmarksApi } from '@/core/rest'

const isAdded = bookmarksApi.endpoints.createBookmark.matchFulfilled
const isRemoved = bookmarksApi.endpoints.deleteBookmark.matchFulfilled

/**
 * change is 1 or -1 and keeps a running total per person. A missing or empty title is reported as
 * 'No food title'.
 */
function track(type: 'add' | 'remove', title: string | undefined, change: number) {
  trackMixpanel(MIXPANEL_EVENTS.TryLater, { Type: type, Food_Name: title?.toLowerCase() || 'No food title' })
  mixpanelGetPeople().increment(MIXPANEL_EVENTS.TotalTryLater, change)
}

/** Tells event analytics which foods parents keep for later, once the service has saved it. */
export const bookmarksMiddleware: Middleware = () => (next) => (action) => {
  if (isRemoved(action)) track('remove', action.meta.arg.originalArgs.titleForAnalytics, -1)
  if (isAdded(action)) track('add', action.meta.arg.originalArgs.titleForAnalytics, 1)
  return next(action)
}
