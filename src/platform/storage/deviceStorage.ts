/*
 * Hands each call straight to AsyncStorage with the key unchanged, so a failure there rejects the
 * caller's promise.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { TextStorage } from './types'

export const deviceStorage: TextStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
  clear: () => AsyncStorage.clear(),
}
