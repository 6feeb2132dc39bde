import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store'
import { createMMKV, deleteMMKV } from 'react-native-mmkv'
import type { ListedStorage } from './types'

const KEY_NAME = 'morsella.storage-key'
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'

/** The store's cipher takes 16 bytes; the key never leaves the phone's secure storage. */
function makeKey(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  const made = Array.from(bytes, (byte) => ALPHABET[byte % 64]).join('')
  // Readable also while the phone is locked: iOS may begin to start an app before its owner asks for it.
  setItem(KEY_NAME, made, { keychainAccessible: AFTER_FIRST_UNLOCK })
  return made
}

const knownKey = getItem(KEY_NAME)
const encryptionKey = knownKey ?? makeKey()

export function encryptedStorage(id: string): ListedStorage {
  // A backup brings the store to another phone, but not its key: nothing in it, or added to it, could ever be read.
  if (!knownKey) deleteMMKV(id)
  const store = createMMKV({ id, encryptionKey })
  /** What a full phone refused. It counts until the app ends, and is stored after the next text that finds room. */
  const unstored = new Map<string, string>()
  return {
    getItem: async (key) => unstored.get(key) ?? store.getString(key) ?? null,
    async setItem(key, text) {
      unstored.delete(key)
      const texts = [[key, text] as const, ...unstored]
      unstored.set(key, text)
      try {
        for (const [name, waiting] of texts) {
          store.set(name, waiting)
          unstored.delete(name)
        }
      } catch {
        // A parent gets in, and can use the app, all the same.
      }
    },
    async removeItem(key) {
      unstored.delete(key)
      store.remove(key)
    },
    entries: async (start) =>
      store.getAllKeys().flatMap((key) => (key.startsWith(start) ? [[key, store.getString(key) ?? '']] : [])),
    async clear() {
      unstored.clear()
      store.clearAll()
    },
  }
}
