import type { TextStorage } from '@/platform'

type State = Record<string, unknown>

/** Entries that hold cached answers: large, and no loss when the newest second of them is missing. */
const CACHES = new Set(['api', 'cachedSearchApi'])
const CACHE_DELAY = 1000

/**
 * Keeps each entry of the persisted state in a text of its own, so that a changed setting doesn't write
 * megabytes of search answers again. To the store it reads and writes as one object.
 */
export function partedStorage(storage: TextStorage) {
  const written = new Map<string, unknown>()
  let pending: (() => Promise<void>) | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const write = async (key: string, state: State, names: string[]) => {
    const changed = names.filter((name) => written.get(`${key}/${name}`) !== state[name])
    for (const name of changed) written.set(`${key}/${name}`, state[name])
    await Promise.all(changed.map((name) => storage.setItem(`${key}/${name}`, JSON.stringify(state[name]))))
  }

  const flush = async () => {
    clearTimeout(timer)
    const work = pending
    pending = undefined
    await work?.()
  }

  return {
    async getItem(key: string): Promise<State | undefined> {
      const names = JSON.parse((await storage.getItem(key)) ?? 'null') as string[] | null
      if (!names) return undefined
      const texts = await Promise.all(names.map((name) => storage.getItem(`${key}/${name}`)))
      return Object.fromEntries(
        names.flatMap((name, index) => (texts[index] ? [[name, JSON.parse(texts[index])]] : [])),
      )
    },
    async setItem(key: string, state: State): Promise<void> {
      const names = Object.keys(state)
      const list = JSON.stringify(names)
      if (written.get(key) !== list) {
        written.set(key, list)
        await storage.setItem(key, list)
      }
      await write(
        key,
        state,
        names.filter((name) => !CACHES.has(name)),
      )
      pending = () =>
        write(
          key,
          state,
          names.filter((name) => CACHES.has(name)),
        )
      clearTimeout(timer)
      timer = setTimeout(() => void flush(), CACHE_DELAY)
    },
    async removeItem(key: string): Promise<void> {
      clearTimeout(timer)
      pending = undefined
      const names = JSON.parse((await storage.getItem(key)) ?? '[]') as string[]
      written.clear()
      await Promise.all([key, ...names.map((name) => `${key}/${name}`)].map((name) => storage.removeItem(name)))
    },
    /** Writes what still waits. */
    flush,
  }
}
