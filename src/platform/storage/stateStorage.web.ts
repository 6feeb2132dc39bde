import { clear, createStore, del, get, set } from 'idb-keyval'
import type { TextStorage } from './types'

const store = createStore('morsella', 'state')

/** Search answers outgrow local storage, and a full local storage would take the sign-in with it. */
export const stateStorage: TextStorage = {
  getItem: async (key) => (await get<string>(key, store)) ?? null,
  setItem: (key, text) => set(key, text, store),
  removeItem: (key) => del(key, store),
  clear: () => clear(store),
}
