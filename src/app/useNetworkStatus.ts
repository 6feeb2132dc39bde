import { useEffect, useState } from 'react'
import { setOffline, useAppDispatch } from '@/core/store'
import { type NetworkState, onNetworkChange } from '@/platform'

/** Keeps the store's offline flag; a connection that is still being determined counts as none. */
export function useNetworkStatus(): NetworkState | null {
  const dispatch = useAppDispatch()
  const [status, setStatus] = useState<NetworkState | null>(null)
  useEffect(
    () =>
      onNetworkChange((state) => {
        setStatus(state)
        dispatch(setOffline(state.isConnected !== true))
      }),
    [dispatch],
  )
  return status
}
