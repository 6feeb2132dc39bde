import type { Action, Reducer } from '@reduxjs/toolkit'
import { actionsOf } from './entries'

type Query = { requestId?: string; startedTimeStamp?: number; fulfilledTimeStamp?: number; askedAt?: number }
type Cache = { queries: Record<string, Query | undefined> }
type Answer = Action & { meta: { requestId: string; arg: { queryCacheKey: string } } }

/**
 * The moment that an answer speaks for: when the request that brought it was started. It may know of a write only if that
 * was over by then, whenever the answer itself came. Takes what a query's hook gives, or its entry in the cache; 0 as long
 * as there is no answer.
 */
export const askedAt = (answer: object | undefined): number => {
  const { startedTimeStamp = 0, fulfilledTimeStamp = 0, ...query }: Query = answer ?? {}
  // What was put into the cache without a request has no moment of its own.
  return query.askedAt ?? Math.min(startedTimeStamp, fulfilledTimeStamp)
}

/** The library notes only when the last request was started, which may be that of a renewal still under way. */
export const notingStarts = <State extends Cache>(reducer: Reducer<State>, reducerPath: string): Reducer<State> => {
  const fulfilled = `${actionsOf(reducerPath, 'Query')}fulfilled`
  const isAnswer = (action: Action): action is Answer => action.type === fulfilled
  return (before, action) => {
    const state = reducer(before, action)
    if (!isAnswer(action)) return state
    const { requestId, arg } = action.meta
    const query = state.queries[arg.queryCacheKey]
    if (query?.requestId !== requestId) return state
    const noted = { ...query, askedAt: query.startedTimeStamp }
    return { ...state, queries: { ...state.queries, [arg.queryCacheKey]: noted } }
  }
}
