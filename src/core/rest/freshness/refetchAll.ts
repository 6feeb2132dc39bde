import type { AppDispatch, RootState } from '@/core/store'
import { apiSlice } from '../apiSlice'

/**
 * For a screen that broke, perhaps by what it was told: no answer is used again as it is. What mounted screens show
 * stays there until its renewal, which this waits for; the rest is forgotten.
 */
export const refetchAll =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const { util, internalActions } = apiSlice
    const shown = dispatch(util.getMiddlewareState())
    await Promise.all(
      Object.entries(getState().api.queries).map(([queryCacheKey, query]) =>
        shown?.getSubscriptionCount(queryCacheKey)
          ? dispatch(util.prefetch(query?.endpointName as never, query?.originalArgs as never, { force: true }))
          : dispatch(internalActions.removeQueryResult({ queryCacheKey: queryCacheKey as never })),
      ),
    )
  }
