import type { AppDispatch, RootState } from '@/core/store'
import { apiSlice } from '../apiSlice'
import { entriesRead, removeEntry } from './entries'

/**
 * For a screen that broke, perhaps by what it was told: no answer is used again as it is. What mounted screens show
 * stays there until its renewal, which this waits for; the rest is forgotten.
 */
export const refetchAll =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const isRead = entriesRead(apiSlice.util, dispatch)
    await Promise.all(
      Object.entries(getState().api.queries).map(([queryCacheKey, query]) =>
        isRead(queryCacheKey)
          ? dispatch(
              apiSlice.util.prefetch(query?.endpointName as never, query?.originalArgs as never, { force: true }),
            )
          : dispatch(removeEntry(apiSlice, queryCacheKey)),
      ),
    )
  }
