import { settings } from '../settings'
import { recorded } from './recorded'
import { vendors } from './vendors'

export { trackingPermission } from './trackingPermission'
export type { CrashEvent, EventProperties, TagValue } from './types'

/** Where a recorder is set, it takes every vendor's place. */
export const { eventAnalytics, productAnalytics, messaging, screenRecording, attribution, crashReporting } =
  settings.RECORDING_SINK_URL ? recorded : vendors
