/*
 * Serves the small values from the browser's local storage under the mark `fast:`, so that both
 * ways of clearing touch only these.
 */
import { localTexts } from './localTexts.web'
import { type FastStorage, parse } from './types'

const texts = localTexts('fast:')

export const fastStorage: FastStorage = {
  // A missing key gives null there, but `FastStorage` promises undefined.
  getString: (key) => texts.get(key) ?? undefined,
  saveString: texts.set,
  load: async (key) => parse(texts.get(key)),
  save: (key, value) => texts.set(key, JSON.stringify(value)),
  remove: texts.remove,
  clear: texts.clear,
  clearAll: texts.clear,
}
