import { createMMKV } from 'react-native-mmkv'
import { type FastStorage, parse } from './types'

const store = createMMKV()

/** A full phone refuses: what it can't store is forgotten, and so is the text before, which no longer holds. */
function saveString(key: string, text: string): void {
  try {
    store.set(key, text)
  } catch {
    store.remove(key)
  }
}

export const fastStorage: FastStorage = {
  getString: (key) => store.getString(key),
  saveString,
  load: async (key) => parse(store.getString(key)),
  save: (key, value) => saveString(key, JSON.stringify(value)),
  remove: (key) => void store.remove(key),
  clear: () => store.clearAll(),
  clearAll: () => store.clearAll(),
}
