import { FAST_PREFIX } from './fastStorage.web'
import type { TextStorage } from './types'

export const deviceStorage: TextStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async (key) => localStorage.removeItem(key),
  clear: async () => {
    for (const key of Object.keys(localStorage)) if (!key.startsWith(FAST_PREFIX)) localStorage.removeItem(key)
  },
}
