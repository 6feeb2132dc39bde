import type { TextStorage } from '@/platform'

type State = Record<string, unknown>
type Part = { path: string[]; value: unknown }

/** Entries that hold cached answers: large, and no loss when the newest second of them is missing. */
const CACHES = new Set(['api', 'cachedSearchApi'])
const CACHE_DELAY = 1000

/** What a cache needs to answer again; the rest of it concerns the running app. */
const answersOf = (name: string, cache: unknown): Part[] => {
  const { queries = {}, provided } = (cache ?? {}) as { queries?: State; provided?: unknown }
  const answers = Object.entries(queries).map(([key, value]) => ({ path: [name, 'queries', key], value }))
  return [{ path: [name, 'provided'], value: provided }, ...answers]
}

function assemble(parts: Part[]): State {
  const state: State = {}
  for (const { path, value } of parts) {
    let place = state
    for (const name of path.slice(0, -1)) {
      place[name] ??= {}
      place = place[name] as State
    }
    place[path.at(-1) as string] = value
  }
  return state
}

/**
 * Keeps the persisted state in many small texts, each answer in one of its own, so that a changed setting
 * or one more answer doesn't write megabytes again. To the store it reads and writes as one object.
 */
export function partedStorage(storage: TextStorage) {
  const written = new Map<string, unknown>()
  let waiting: (() => Promise<void>) | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  /** `isOurs` names the parts that this call speaks for: those it no longer lists are gone. */
  const write = async (key: string, parts: Part[], isOurs: (path: string[]) => boolean) => {
    const now = new Map(
      parts.filter(({ value }) => value !== undefined).map(({ path, value }) => [JSON.stringify(path), value]),
    )
    const gone = [...written.keys()].filter((name) => isOurs(JSON.parse(name)) && !now.has(name))
    const changed = [...now].filter(([name, value]) => written.get(name) !== value)
    const isNew = gone.length > 0 || changed.some(([name]) => !written.has(name))
    for (const name of gone) written.delete(name)
    for (const [name, value] of changed) written.set(name, value)
    await Promise.all(changed.map(([name, value]) => storage.setItem(key + name, JSON.stringify(value))))
    // The list comes after what it names, so that it never names a text that isn't there.
    if (isNew) await storage.setItem(key, JSON.stringify([...written.keys()]))
    await Promise.all(gone.map((name) => storage.removeItem(key + name)))
  }

  const flush = async () => {
    clearTimeout(timer)
    const work = waiting
    waiting = undefined
    await work?.()
  }

  const listOf = async (key: string) => JSON.parse((await storage.getItem(key)) ?? '[]') as string[]

  return {
    async getItem(key: string): Promise<State | undefined> {
      const names = await listOf(key)
      if (names.length === 0) return undefined
      const texts = await Promise.all(names.map((name) => storage.getItem(key + name)))
      const parts = names.flatMap((name, index) => {
        const text = texts[index]
        // Frozen as it is, or the first change to the store would walk through years of logs to freeze each of them.
        return text ? [{ path: JSON.parse(name) as string[], value: Object.freeze(JSON.parse(text) as unknown) }] : []
      })
      for (const { path, value } of parts) written.set(JSON.stringify(path), value)
      return assemble(parts)
    },
    async setItem(key: string, state: State): Promise<void> {
      const names = Object.keys(state)
      // First of all, so that whoever flushes at once writes this state's answers too.
      waiting = () =>
        write(
          key,
          names.filter((name) => CACHES.has(name)).flatMap((name) => answersOf(name, state[name])),
          ([name = '']) => CACHES.has(name),
        )
      clearTimeout(timer)
      timer = setTimeout(() => void flush(), CACHE_DELAY)
      const settings = names.filter((name) => !CACHES.has(name)).map((name) => ({ path: [name], value: state[name] }))
      await write(key, settings, ([name = '']) => !CACHES.has(name))
    },
    async removeItem(key: string): Promise<void> {
      clearTimeout(timer)
      waiting = undefined
      const names = await listOf(key)
      written.clear()
      await Promise.all(['', ...names].map((name) => storage.removeItem(key + name)))
    },
    /** Writes what still waits. */
    flush,
    /** Drops what still waits. */
    drop: () => {
      clearTimeout(timer)
      waiting = undefined
    },
  }
}
