import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { useSyncExternalStore } from 'react'
import { store } from '@/core/store/access'
import { selectActiveBabyId } from '@/core/store/selectors'
import type { RootState } from '@/core/store/state'
import { hasSession } from '../session'
import { useReads } from './pageReads'

type Query = { queryCacheKey: string; unsubscribe: () => void }
type Ask = (babyId: string) => ThunkAction<Query, RootState, undefined, UnknownAction>

type Shared<Value> = {
  names: readonly string[]
  value: () => Value
  watch: (tell: () => void) => () => void
}

/** The same as for answers that a new page finds at hand. */
const A_WHILE = 60_000

/**
 * What every tile of a long list shows of the active baby, such as a heart. With a query in each of a thousand tiles,
 * every change to the store would run thousands of selectors: these ask once and look once for all of them. `asks` are
 * the queries by name. `read` gives what is known of their answers, and the same value as long as they are the same.
 */
export function sharedByTiles<Value>(
  asks: Record<string, Ask>,
  read: (state: RootState, babyId: string) => Value,
): Shared<Value> {
  const tiles = new Set<() => void>()
  let queries: Query[] = []
  let askedFor = ''
  let askedAt = 0
  let known: Value
  let stopLooking = () => {}

  const readNow = () => read(store.getState(), selectActiveBabyId(store.getState()))

  const ask = (babyId: string) => {
    const before = queries
    askedFor = babyId
    askedAt = Date.now()
    queries = babyId ? Object.values(asks).map((query) => store.dispatch(query(babyId))) : []
    for (const query of before) query.unsubscribe()
  }

  /** Asks for another baby, or anew for what has been forgotten with all other answers. */
  const follow = () => {
    const state = store.getState()
    const babyId = hasSession(state) && tiles.size > 0 ? selectActiveBabyId(state) : ''
    const isKept = queries.every(({ queryCacheKey }) => queryCacheKey in state.api.queries)
    if (babyId !== askedFor || !isKept) ask(babyId)
  }

  const look = () => {
    // Not amid the change that is being told of.
    void Promise.resolve().then(follow)
    const value = readNow()
    if (value === known) return
    known = value
    for (const tell of [...tiles]) tell()
  }

  return {
    names: Object.keys(asks),
    value: () => (tiles.size > 0 ? known : readNow()),
    watch(tell) {
      tiles.add(tell)
      if (tiles.size === 1) {
        known = readNow()
        stopLooking = store.subscribe(look)
        follow()
      } else if (Date.now() - askedAt > A_WHILE) ask(askedFor)
      return () => {
        tiles.delete(tell)
        if (tiles.size > 0) return
        stopLooking()
        follow()
      }
    },
  }
}

/** A tile's own part of what all of them share. It is drawn again only when that changes. */
export function useShared<Value, Part>({ names, value, watch }: Shared<Value>, partOf: (value: Value) => Part): Part {
  useReads(names)
  return useSyncExternalStore(watch, () => partOf(value()))
}
