import { clear, createStore, del, get, set } from 'idb-keyval'
import { orNothing } from './orNothing.web'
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

/** Where the browser stores nothing, a parent gets in all the same, until the page is closed. */
const unstored = new Map<string, string>()

async function read(name: string): Promise<string | null> {
  try {
    const sealed = await get<Sealed>(name, store)
    if (!sealed) return null
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await theKey(), sealed.data)
    return new TextDecoder().decode(plain)
  } catch {
    // Also when it was sealed with a key that the browser has since dropped: the parent signs in again.
    return null
  }
}

export const secureStorage: TextStorage = {
  getItem: async (name) => unstored.get(name) ?? (await read(name)),
  async setItem(name, text) {
    try {
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await theKey(), new TextEncoder().encode(text))
      await set(name, { iv, data } satisfies Sealed, store)
      unstored.delete(name)
    } catch {
      unstored.set(name, text)
    }
  },
  async removeItem(name) {
    unstored.delete(name)
    await orNothing(() => del(name, store))
  },
  async clear() {
    unstored.clear()
    await clear(store)
  },
}
