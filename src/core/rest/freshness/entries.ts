import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { apiSlice } from '../apiSlice'

/** Both reach inside the library, whose manual doesn't speak of them: look at them when it is updated. */

/** Tells of a cache's entries, by their keys, which of them a component reads at this moment. */
export function entriesRead(
  { getMiddlewareState }: Pick<typeof apiSlice.util, 'getMiddlewareState'>,
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
): (key: string) => boolean {
  const inside = dispatch(getMiddlewareState())
  return (key) => Boolean(inside?.getSubscriptionCount(key))
}

export const removeEntry = (key: string): UnknownAction =>
  apiSlice.internalActions.removeQueryResult({ queryCacheKey: key as never })
