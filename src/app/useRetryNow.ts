import { useEffect } from 'react'
import { navigationRef } from '@/core/navigation/navigate'
import { readBesidePages, refetchShown, retryNow } from '@/core/rest'
import { store } from '@/core/store'
import { onFront, onNetworkChange } from '@/platform'

/**
 * What failed is asked for again once the connection is back, the app comes to the front or a screen is looked at again.
 * What stands beside the pages is renewed when the app comes to the front; pages do so themselves.
 */
export const useRetryNow = (): void =>
  useEffect(() => {
    const stopNetwork = onNetworkChange(({ isConnected }) => isConnected && retryNow())
    const stopFront = onFront(() => {
      retryNow()
      store.dispatch(refetchShown(readBesidePages))
    })
    const stopNavigation = navigationRef.addListener('state', retryNow)
    return () => {
      stopNetwork()
      stopFront()
      stopNavigation()
    }
  }, [])
