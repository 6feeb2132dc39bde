/*
 * Keeps the texts in the browser's local storage under the mark `device:`, so clearing them leaves
 * the other stores' keys alone.
 */
import { localTexts } from './localTexts.web'
import type { TextStorage } from './types'

const texts = localTexts('device:')

export const deviceStorage: TextStorage = {
  getItem: async (key) => texts.get(key),
  // `void` drops the answer whether the text was stored: a refused write resolves like any other.
  setItem: async (key, text) => void texts.set(key, text),
  removeItem: async (key) => texts.remove(key),
  clear: async () => texts.clear(),
}
