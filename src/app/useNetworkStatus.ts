import { useEffect } from 'react'
import { setOffline, useAppDispatch } from '@/core/store'
import { onNetworkChange } from '@/platform'

/** Keeps the store's offline flag; a connection that is still being determined counts as none. */
export function useNetworkStatus(): void {
  const dispatch = useAppDispatch()
  useEffect(() => onNetworkChange(({ isConnected }) => dispatch(setOffline(isConnected !== true))), [dispatch])
}
