import { clear, createStore, del, get, set } from 'idb-keyval'
import type { TextStorage } from './types'

const keys = createStore('morsella-keys', 'keys')
const store = createStore('morsella-secrets', 'secrets')

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer }

/** The browser keeps the key itself and never hands it out, so a copy of the stored data alone is worthless. */
async function makeKey(): Promise<CryptoKey> {
  const known = await get<CryptoKey>('key', keys)
  if (known) return known
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  await set('key', made, keys)
  return made
}

let key: Promise<CryptoKey> | undefined
const theKey = () => {
  key ??= makeKey()
  return key
}

export const secureStorage: TextStorage = {
  async getItem(name) {
    const sealed = await get<Sealed>(name, store)
    if (!sealed) return null
    try {
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await theKey(), sealed.data)
      return new TextDecoder().decode(plain)
    } catch {
      // Sealed with a key that the browser has since dropped: the parent signs in again.
      return null
    }
  },
  async setItem(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await theKey(), new TextEncoder().encode(text))
    await set(name, { iv, data } satisfies Sealed, store)
  },
  removeItem: (name) => del(name, store),
  clear: () => clear(store),
}
