import { getItem, setItem } from 'expo-secure-store'
import { createMMKV, type MMKV } from 'react-native-mmkv'

const KEY_NAME = 'morsella.storage-key'
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'

/** The store's cipher takes 16 bytes; the key never leaves the phone's secure storage. */
function storageKey(): string {
  const known = getItem(KEY_NAME)
  if (known) return known
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  const made = Array.from(bytes, (byte) => ALPHABET[byte % 64]).join('')
  setItem(KEY_NAME, made)
  return made
}

export const encryptedStore = (id: string): MMKV => createMMKV({ id, encryptionKey: storageKey() })
