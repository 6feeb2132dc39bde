/*
 * Gathers the vendors' clients in one object of the same type as the recorder's, so either can
 * take the other's place.
 */
import type { Reporting } from '../types'
import { attribution } from './attribution'
import { crashReporting } from './crashReporting'
import { eventAnalytics } from './eventAnalytics'
import { messaging } from './messaging'
import { productAnalytics } from './productAnalytics'
import { screenRecording } from './screenRecording'

export const vendors: Reporting = {
  eventAnalytics,
  productAnalytics,
  messaging,
  screenRecording,
  attribution,
  crashReporting,
}
