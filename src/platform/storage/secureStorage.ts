import { encryptedStore } from './encrypted'
import type { TextStorage } from './types'

const store = encryptedStore('secrets')

/** The sign-in's tokens live here and nowhere else on the device. */
export const secureStorage: TextStorage = {
  getItem: async (key) => store.getString(key) ?? null,
  setItem: async (key, text) => store.set(key, text),
  removeItem: async (key) => void store.remove(key),
  clear: async () => store.clearAll(),
}
