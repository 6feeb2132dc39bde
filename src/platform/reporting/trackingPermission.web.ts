import type { TrackingPermission } from './types'

/** Browsers ask no such question. */
export const trackingPermission: TrackingPermission = {
  get: async () => ({ granted: true }),
  request: async () => ({ granted: true }),
}
