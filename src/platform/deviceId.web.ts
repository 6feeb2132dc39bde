import { stateStorage } from './storage/stateStorage'

const KEY = 'device-id'

/** A browser has no id, so it gets one; like a phone's it outlives signing out. */
export async function getDeviceId(): Promise<string | null> {
  const known = await stateStorage.getItem(KEY)
  if (known) return known
  const made = crypto.randomUUID()
  await stateStorage.setItem(KEY, made)
  return made
}
