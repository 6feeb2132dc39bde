import type { AppDispatch, RootState } from '@/core/store'
import { apiSlice } from './apiSlice'
import { FAMILY_TAGS } from './tags'

/** In seconds. The same as for answers that a new page finds at hand. */
const A_WHILE = 60

/**
 * For what a parent looks at again after a while: the other parent may have changed it. What is shown stays until the new
 * answer is there.
 */
export const renew =
  (asked: ReadonlySet<string>) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { util } = apiSlice
    const shown = dispatch(util.getMiddlewareState())
    for (const { endpointName, originalArgs, queryCacheKey } of util.selectInvalidatedBy(getState(), FAMILY_TAGS)) {
      if (!asked.has(endpointName) || !shown?.getSubscriptionCount(queryCacheKey)) continue
      dispatch(util.prefetch(endpointName as never, originalArgs as never, { ifOlderThan: A_WHILE }))
    }
  }
