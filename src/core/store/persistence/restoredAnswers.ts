/** A stored answer older than this is worth less than the room it takes. */
const DAY = 24 * 60 * 60 * 1000

type Cache = {
  queries: Record<string, { status?: string; fulfilledTimeStamp?: number } | undefined>
  provided?: unknown
}

/** A request that was under way when the app closed would spin for ever; only answers come back. */
export function keepFinishedAnswers(state: unknown, now = Date.now()): unknown {
  const cache = state as Cache
  if (!cache?.queries) return state
  const isAlive = (key: string) => {
    const entry = cache.queries[key]
    return entry?.status === 'fulfilled' && now - (entry.fulfilledTimeStamp ?? 0) < DAY
  }
  const queries = Object.fromEntries(Object.entries(cache.queries).filter(([key]) => isAlive(key)))
  return { queries, provided: cache.provided }
}
