export {
  identifyUser,
  incrementCustomUserAttribute,
  initAnalytics,
  initAnalyticsAppReady,
  logAppOpen,
  logCustomEvent,
  requestTrackingPermission,
  setCustomerUserId,
  setCustomUserAttribute,
} from './analytics'
export { AppError, SeverityLevel } from './appError'
export {
  captureException,
  initCrashReporting,
  registerNavigation,
  reportApiValidationError,
  reportApiValidationWarning,
  wrapRoot,
} from './crashReporting'
export { BRAZE_EVENTS } from './events/braze'
export { MIXPANEL_EVENTS } from './events/mixpanel'
export { POSTHOG_EVENTS } from './events/posthog'
export * from './firstInstall'
export { mixpanel, mixpanelGetPeople, trackAddFavourite, trackMixpanel, trackRemoveFavourite } from './mixpanel'
export {
  ACTIVE_BABY_DOB_STORAGE_KEY,
  getPostHogClient,
  identifyPostHogUser,
  initPostHog,
  ONE_TIME_EVENTS,
  resetPostHog,
  setPostHogUserProperties,
  trackPostHog,
  trackPostHogOnce,
} from './posthog'
export { initScreenRecording, trackClarity } from './screenRecording'
export { removeBrazeSyncedData, removePostHogSyncedData } from './syncedMarks'
export { isSecretName, withoutSecrets } from './withoutSecrets'
