import { askedAt } from '@/core/rest'
import { ANSWERS_SHAPE } from '@/core/rest/endpoints/answersShape'

/** A stored answer older than this is worth less than the room it takes. */
const DAY = 24 * 60 * 60 * 1000

/** An answer older than this is asked for again when it is first used. */
const FRESH = 60 * 1000

/** These decide the form of half the app, so the last ones known are better than none. */
const LASTING = ['getFlags']

/** Who can use an answer. Two tabs may differ in parent and language, and two builds in the shape of answers. */
export type Reader = { parent: unknown; language: unknown; shape: number }

export const readerOf = ({ user, persistedSettings }: { [entry: string]: Record<string, unknown> }): Reader => ({
  parent: user?.id ?? null,
  language: persistedSettings?.selectedLanguage ?? null,
  shape: ANSWERS_SHAPE,
})

type Tag = { type: string; id?: string | number }
type Answer = { status?: string; endpointName?: string; fulfilledTimeStamp?: number }

/** An answer with all that it takes to use it again. */
export type StoredAnswer = { reader: Reader; answer: Answer; tags?: Tag[] }

/**
 * Only answers come back: a request that was under way when the app closed would spin for ever. An answer that was just
 * being renewed, or that couldn't be for want of a connection, shows as it stood until it has been asked for again; so
 * does one that was asked for before the last write ended.
 */
export function restored(
  { answer, reader: given }: Partial<StoredAnswer>,
  reader: Reader,
  now = Date.now(),
  lastWrite = 0,
) {
  const { status, endpointName = '', fulfilledTimeStamp: answeredAt } = answer ?? {}
  if (!answeredAt || !given || given.parent !== reader.parent) return undefined
  // One from the future was stored while the clock was wrong.
  const isRecent = answeredAt <= now && now - answeredAt < DAY
  const isGood = isRecent && given.language === reader.language && given.shape === reader.shape
  if (!isGood && !LASTING.includes(endpointName)) return undefined
  if (isGood && status === 'fulfilled' && askedAt(answer) >= lastWrite) return answer
  return { ...answer, status: 'fulfilled', error: undefined, fulfilledTimeStamp: Math.min(answeredAt, now) - FRESH }
}

/** What the library keeps of a cache. A write finds the answers to be asked for again by their tags. */
export type Cache = {
  queries: Record<string, Answer>
  provided: { tags: Record<string, Record<string, string[]>>; keys: Record<string, Tag[]> }
}

export function addAnswer({ queries, provided }: Cache, query: string, answer: Answer, tags: Tag[] = []): void {
  // Frozen as it is, or the first change to the store would walk through years of logs to freeze each of them.
  queries[query] = Object.freeze(answer)
  provided.keys[query] = tags
  for (const { type, id = '__internal_without_id' } of tags) {
    provided.tags[type] ??= {}
    provided.tags[type][id] ??= []
    provided.tags[type][id].push(query)
  }
}
