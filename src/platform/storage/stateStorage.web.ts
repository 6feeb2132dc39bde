import { clear, createStore, del, entries, get, set } from 'idb-keyval'
import { localTexts } from './localTexts.web'
import { orNothing } from './orNothing.web'
import type { ListedStorage } from './types'

/** Written at once: what was chosen in a page's last moment is there when it comes back, which the other can't promise. */
const small = localTexts('state:')
const large = createStore('morsella', 'state')

/** Answers would fill the small store, which is also that of everything else. */
const LONG = 3000

export const stateStorage: ListedStorage = {
  getItem: async (key) => small.get(key) ?? (await orNothing(() => get<string>(key, large))) ?? null,
  async setItem(key, text) {
    if (text.length < LONG && small.set(key, text)) return
    await orNothing(() => set(key, text, large))
    small.remove(key)
  },
  async removeItem(key) {
    small.remove(key)
    await orNothing(() => del(key, large))
  },
  async entries(start) {
    const answers = (await orNothing(() => entries<string, string>(large))) ?? []
    const all = new Map([...answers, ...small.entries()])
    return [...all].filter(([key]) => key.startsWith(start))
  },
  async clear() {
    small.clear()
    await orNothing(() => clear(large))
  },
}
