/*
 * Asks the platform about tracking through expo-tracking-transparency, which is imported when a
 * question is first asked.
 */
import type { TrackingPermission } from './types'

const loaded = () => import('expo-tracking-transparency')

export const trackingPermission: TrackingPermission = {
  get: async () => (await loaded()).getTrackingPermissionsAsync(),
  request: async () => (await loaded()).requestTrackingPermissionsAsync(),
}
