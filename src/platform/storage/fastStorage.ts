import { createMMKV } from 'react-native-mmkv'
import { type FastStorage, parse } from './types'

const store = createMMKV()

export const fastStorage: FastStorage = {
  getString: (key) => store.getString(key),
  saveString: (key, text) => store.set(key, text),
  load: async (key) => parse(store.getString(key)),
  save: (key, value) => store.set(key, JSON.stringify(value)),
  remove: (key) => void store.remove(key),
  clear: () => store.clearAll(),
  clearAll: () => store.clearAll(),
}
