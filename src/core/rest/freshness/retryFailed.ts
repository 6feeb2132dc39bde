import { isFulfilled, isRejected, type Middleware, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit'
import type { apiSlice } from '../apiSlice'
import { entriesRead } from './entries'
import { forceRefetch } from './forceRefetch'
import { keepRetrying } from './retrying'

type Cache = { util: Pick<typeof apiSlice.util, 'getMiddlewareState' | 'resetApiState'>; endpoints: object }
type Endpoints = Record<string, { initiate: (argument: unknown, options: object) => UnknownAction } | undefined>
type Query = { endpointName: string; queryCacheKey: string; originalArgs: unknown }

/** What a request asked for; writes and requests of other kinds have no key in a cache. */
const queryOf = ({ meta }: { meta: { arg: unknown } }) => (meta.arg ?? {}) as Partial<Query>

/**
 * Asks again for every answer of a cache that failed while a component waits for it, until it has come or nobody waits
 * any more. Answers that are there are left alone.
 */
export const retryFailed =
  ({ util, endpoints }: Cache): Middleware<object, unknown, ThunkDispatch<unknown, unknown, UnknownAction>> =>
  ({ dispatch }) => {
    const failed = new Map<string, () => void>()

    const forget = (key = '') => {
      failed.get(key)?.()
      failed.delete(key)
    }
    const isWanted = (key: string) => entriesRead(util, dispatch)(key)

    const remember = ({ endpointName = '', queryCacheKey: key, originalArgs }: Partial<Query>) => {
      const endpoint = (endpoints as Endpoints)[endpointName]
      if (!endpoint || !key || failed.has(key) || !isWanted(key)) return
      const ask = () => (isWanted(key) ? dispatch(endpoint.initiate(originalArgs, forceRefetch)) : forget(key))
      failed.set(key, keepRetrying(ask))
    }

    return (next) => (action) => {
      const result = next(action)
      if (util.resetApiState.match(action)) for (const key of failed.keys()) forget(key)
      else if (isFulfilled(action)) forget(queryOf(action).queryCacheKey)
      // One that found its answer at hand, or on its way already, is rejected too.
      else if (isRejected(action) && !action.meta.condition) remember(queryOf(action))
      return result
    }
  }
