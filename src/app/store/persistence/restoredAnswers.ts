/** A stored answer older than this is worth less than the room it takes. */
const DAY = 24 * 60 * 60 * 1000

/** These decide the form of half the app, so the last ones known are better than none. */
const LASTING = ['getFlags']

/** An answer older than this is asked for again when it is first used. */
const FRESH = 60 * 1000

type Entry = { status?: string; endpointName?: string; fulfilledTimeStamp?: number }
type Cache = {
  /** Absent when there was no answer to store. */
  queries?: Record<string, Entry | undefined>
  provided?: unknown
}

/**
 * Only answers come back: a request that was under way when the app closed would spin for ever. An answer that was just
 * being renewed, or that couldn't be for want of a connection, shows as it stood until it has been asked for again.
 */
export function keepAnswers(state: unknown, now = Date.now()): unknown {
  const { queries = {}, provided } = (state ?? {}) as Cache
  const answers = Object.entries(queries).flatMap(([key, entry]) => {
    const { status, endpointName = '', fulfilledTimeStamp: answeredAt } = entry ?? {}
    if (!answeredAt || (now - answeredAt >= DAY && !LASTING.includes(endpointName))) return []
    if (status === 'fulfilled') return [[key, entry]]
    return [[key, { ...entry, status: 'fulfilled', error: undefined, fulfilledTimeStamp: answeredAt - FRESH }]]
  })
  return { queries: Object.fromEntries(answers), ...(provided ? { provided } : {}) }
}
