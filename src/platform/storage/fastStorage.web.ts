import { type FastStorage, parse } from './types'

/** Both small stores share the browser's local storage; this one's keys carry a mark so that each can be cleared alone. */
export const FAST_PREFIX = 'fast:'

const clear = () => {
  for (const key of Object.keys(localStorage)) if (key.startsWith(FAST_PREFIX)) localStorage.removeItem(key)
}

export const fastStorage: FastStorage = {
  getString: (key) => localStorage.getItem(FAST_PREFIX + key) ?? undefined,
  saveString: (key, text) => localStorage.setItem(FAST_PREFIX + key, text),
  load: async (key) => parse(localStorage.getItem(FAST_PREFIX + key)),
  save: (key, value) => localStorage.setItem(FAST_PREFIX + key, JSON.stringify(value)),
  remove: (key) => localStorage.removeItem(FAST_PREFIX + key),
  clear,
  clearAll: clear,
}
