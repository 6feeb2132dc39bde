import { clear, createStore, del, get, set } from 'idb-keyval'
import { localTexts } from './localTexts.web'
import type { TextStorage } from './types'

/** Written at once: what was chosen in a page's last moment is there when it comes back, which the other can't promise. */
const small = localTexts('state:')
const large = createStore('morsella', 'state')

/** Answers would fill the small store, which is also that of everything else. */
const LONG = 3000

export const stateStorage: TextStorage = {
  getItem: async (key) => small.get(key) ?? (await get<string>(key, large)) ?? null,
  async setItem(key, text) {
    try {
      if (text.length < LONG) return small.set(key, text)
    } catch {
      // Full all the same.
    }
    await set(key, text, large)
    small.remove(key)
  },
  async removeItem(key) {
    small.remove(key)
    await del(key, large)
  },
  async clear() {
    small.clear()
    await clear(large)
  },
}
