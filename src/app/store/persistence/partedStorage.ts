import type { ListedStorage } from '@/platform'
import { addAnswer, type Cache, readerOf, restored, type StoredAnswer } from './answers'

type Fields = Record<string, unknown>
type State = Record<string, Fields>
type Texts = [key: string, text: string][]
/** A text and the value it is made from. */
type Part = { key: string; value: unknown; toText: () => string }

/** The entry that holds what writes can change. */
const FAMILY = 'api'
/** Entries that hold cached answers: large, and no loss when the newest second of them is missing. */
const CACHES = [FAMILY, 'cachedSearchApi']
const CACHE_DELAY = 1000

/** The version of a state whose own was damaged: that of the first one that was stored in parts. */
const FIRST_VERSION = 23

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** Where a text belongs: to a field of an entry, or to an answer of a cache. */
const keyOf = (root: string, entry: string, field: string) => root + JSON.stringify([entry, field])
const pathOf = (root: string, key: string) => (parse(key.slice(root.length)) ?? []) as string[]

const settingsOf = (root: string, state: State): Part[] =>
  Object.entries(state)
    .filter(([entry]) => !CACHES.includes(entry))
    .flatMap(([entry, fields]) =>
      Object.entries(fields).map(([field, value]) => ({
        key: keyOf(root, entry, field),
        value,
        toText: () => JSON.stringify(value),
      })),
    )

/** While nobody is signed in there is nobody to keep them for. */
function answersOf(root: string, state: State): Part[] {
  const reader = readerOf(state)
  if (reader.parent === null) return []
  return CACHES.flatMap((name) => {
    const { queries, provided } = (state[name] ?? { queries: {} }) as Cache
    return Object.entries(queries).map(([query, answer]) => ({
      key: keyOf(root, name, query),
      value: answer,
      toText: () => JSON.stringify({ reader, answer, tags: provided.keys[query] } satisfies StoredAnswer),
    }))
  })
}

/**
 * Keeps the persisted state in many small texts, each setting and each answer in one of its own: a change doesn't write
 * megabytes again, a damaged text costs no other, and of two tabs each writes only what it changed itself. To the store
 * it reads and writes as one object. `takeLastWrite` tells for which moment an answer has to speak to know of all writes.
 */
export function partedStorage(storage: ListedStorage, takeLastWrite = () => 0) {
  /** What the stored texts are made from, by key; without a value where a text is no use any more. */
  const settings = new Map<string, unknown>()
  const answers = new Map<string, unknown>()
  let parent: unknown = null
  let waiting: (() => Promise<void>) | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const write = async (stored: Map<string, unknown>, parts: Part[]) => {
    const listed = new Set(parts.map(({ key }) => key))
    const gone = [...stored.keys()].filter((key) => !listed.has(key))
    const changed = parts.filter(({ key, value }) => value !== undefined && stored.get(key) !== value)
    for (const key of gone) stored.delete(key)
    for (const { key, value } of changed) stored.set(key, value)
    await Promise.all([
      ...changed.map(({ key, toText }) => storage.setItem(key, toText())),
      ...gone.map((key) => storage.removeItem(key)),
    ])
  }

  const writeAnswers = async (root: string, state: State) => {
    const before = parent
    parent = readerOf(state).parent
    await write(answers, answersOf(root, state))
    if (parent === before) return
    // Another tab may have stored more of what the last parent was told.
    const others = (await storage.entries(root)).filter(([key]) => CACHES.includes(pathOf(root, key)[0] ?? ''))
    await Promise.all(others.map(([key]) => answers.has(key) || storage.removeItem(key)))
  }

  const readSettings = (root: string, texts: Texts, state: State) => {
    for (const [key, text] of texts) {
      const [entry = '', field] = pathOf(root, key)
      if (CACHES.includes(entry)) continue
      const value = parse(text)
      settings.set(key, value)
      if (!entry || value === undefined) continue
      // Earlier builds kept an entry whole.
      const fields = field === undefined ? { ...(value as Fields), ...state[entry] } : { [field]: value }
      state[entry] = { ...state[entry], ...fields }
    }
  }

  const readAnswers = (root: string, texts: Texts, state: State) => {
    const reader = readerOf(state)
    const lastWrite = takeLastWrite()
    parent = reader.parent
    for (const [key, text] of texts) {
      const [name = '', query = ''] = pathOf(root, key)
      if (!CACHES.includes(name)) continue
      const stored = (parse(text) ?? {}) as Partial<StoredAnswer>
      const answer = restored(stored, reader, Date.now(), name === FAMILY ? lastWrite : 0)
      answers.set(key, answer)
      if (!answer) continue
      state[name] ??= { queries: {}, provided: { tags: {}, keys: {} } }
      addAnswer(state[name] as Cache, query, answer, stored.tags)
    }
  }

  const flush = async () => {
    clearTimeout(timer)
    const work = waiting
    waiting = undefined
    await work?.()
  }

  return {
    async getItem(root: string): Promise<State | undefined> {
      const texts = await storage.entries(root)
      if (texts.length === 0) return undefined
      const state: State = { _persist: { version: FIRST_VERSION } }
      readSettings(root, texts, state)
      readAnswers(root, texts, state)
      return state
    },
    async setItem(root: string, state: State): Promise<void> {
      // First of all, so that whoever flushes at once writes this state's answers too.
      waiting = () => writeAnswers(root, state)
      clearTimeout(timer)
      timer = setTimeout(() => void flush(), CACHE_DELAY)
      await write(settings, settingsOf(root, state))
    },
    async removeItem(root: string): Promise<void> {
      clearTimeout(timer)
      waiting = undefined
      settings.clear()
      answers.clear()
      await Promise.all((await storage.entries(root)).map(([key]) => storage.removeItem(key)))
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
