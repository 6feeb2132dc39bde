import { useState } from 'react'
import { apiSlice, type Tag } from '@/core/rest'
import { store } from '@/core/store'

/** Asks anew for all that a home shows, and waits until it is there or has failed. */
export function useHomeRefresh(shown: readonly Tag[]) {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = async () => {
    setIsRefreshing(true)
    store.dispatch(apiSlice.util.invalidateTags([...shown]))
    await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()))
    setIsRefreshing(false)
  }
  return { isRefreshing, refresh }
}
