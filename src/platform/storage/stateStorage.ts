import { encryptedStore } from './encrypted'
import type { TextStorage } from './types'

const store = encryptedStore('state')

/** Holds the persisted part of the app's state. */
export const stateStorage: TextStorage = {
  getItem: async (key) => store.getString(key) ?? null,
  setItem: async (key, text) => store.set(key, text),
  removeItem: async (key) => void store.remove(key),
  clear: async () => store.clearAll(),
}
