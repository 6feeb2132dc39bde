import { buildCreateApi, coreModule, reactHooksModule, skipToken } from '@reduxjs/toolkit/query/react'
import { useSelector } from 'react-redux'
import { notingStarts } from './freshness/askedAt'
import { useReads } from './freshness/pageReads'
import { hasSession } from './session'

type QueryHook = (argument: unknown, options?: unknown) => unknown
type QueryHooks = { useQuery?: QueryHook; useQuerySubscription?: QueryHook }

const lacksBaby = (argument: unknown): boolean =>
  argument === '' || (typeof argument === 'object' && argument !== null && 'babyId' in argument && !argument.babyId)

const resting =
  (useAsked: QueryHook, name: string): QueryHook =>
  (argument, options) => {
    useReads([name])
    const signedIn = useSelector(hasSession)
    return useAsked(signedIn && !lacksBaby(argument) ? argument : skipToken, options)
  }

const hooks = reactHooksModule()

/**
 * As the library's own, but the query hooks of every endpoint rest while nobody is signed in or the id of the baby is
 * still missing, and ask by themselves as soon as both are there. Each answer knows which moment it speaks for.
 */
export const createApi = buildCreateApi(coreModule(), {
  ...hooks,
  init(api, options, context) {
    const plain = hooks.init(api, options, context)
    api.reducer = notingStarts(api.reducer, options.reducerPath)
    return {
      injectEndpoint(name, definition) {
        plain.injectEndpoint(name, definition)
        const endpoint = (api.endpoints as Record<string, QueryHooks>)[name]
        if (!endpoint?.useQuery || !endpoint.useQuerySubscription) return
        endpoint.useQuery = resting(endpoint.useQuery, name)
        endpoint.useQuerySubscription = resting(endpoint.useQuerySubscription, name)
        Object.assign(api, { [`use${name.charAt(0).toUpperCase()}${name.slice(1)}Query`]: endpoint.useQuery })
      },
    }
  },
})
