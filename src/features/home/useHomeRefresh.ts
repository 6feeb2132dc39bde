import { apiSlice, type Tag } from '@/core/rest'
import { store } from '@/core/store'
import { useBusy } from '@/ui'

/** Asks anew for all that a home shows, and waits until it is there or has failed. */
export const useHomeRefresh = (shown: readonly Tag[]) =>
  useBusy(async () => {
    store.dispatch(apiSlice.util.invalidateTags([...shown]))
    await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()))
  })
