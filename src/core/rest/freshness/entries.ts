import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { createApi } from '@reduxjs/toolkit/query'

type Api = ReturnType<typeof createApi>

// All three reach inside the library, whose manual doesn't speak of them: look at them when it is updated.

/** How the types of the actions begin that tell of a cache's queries or mutations. */
export const actionsOf = (reducerPath: string, kind: 'Query' | 'Mutation') => `${reducerPath}/execute${kind}/`

/** Tells of a cache's entries, by their keys, which of them a component reads at this moment. */
export function entriesRead(
  { getMiddlewareState }: Pick<Api['util'], 'getMiddlewareState'>,
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
): (key: string) => boolean {
  const inside = dispatch(getMiddlewareState())
  return (key) => Boolean(inside?.getSubscriptionCount(key))
}

export const removeEntry = ({ internalActions }: Pick<Api, 'internalActions'>, key: string): UnknownAction =>
  internalActions.removeQueryResult({ queryCacheKey: key as never })
