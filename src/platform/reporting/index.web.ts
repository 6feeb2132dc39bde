import { recorded } from './recorded'

export { trackingPermission } from './trackingPermission'
export type { AttributeValue, CrashDetails, CrashEvent, EventProperties, TagValue, TrackingAnswer } from './types'

/** In the browser no vendor hears anything: calls go to the recorder, where one is set. */
export const { eventAnalytics, productAnalytics, messaging, screenRecording, attribution, crashReporting } = recorded
