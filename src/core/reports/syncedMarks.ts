import { deviceStorage } from '@/platform'

export type Service = 'posthog' | 'braze'

/** What a service has been told about a user once. Signing out clears these marks with the store. */
export const syncedMark = (service: Service, what: 'attributes' | 'babies', userId: string): string =>
  `${service}_user_${what}_synced_${userId}`

/** The account's babies changed: the service is told about them again. */
export const removePostHogSyncedData = (userId: string): Promise<void> =>
  deviceStorage.removeItem(syncedMark('posthog', 'babies', userId))

export const removeBrazeSyncedData = (userId: string): Promise<void> =>
  deviceStorage.removeItem(syncedMark('braze', 'babies', userId))
