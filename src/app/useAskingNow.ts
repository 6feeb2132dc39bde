import { useEffect } from 'react'
import { navigationRef } from '@/core/navigation/navigate'
import { askedEverywhere, askNow, renew } from '@/core/rest'
import { store } from '@/core/store'
import { onFront, onNetworkChange } from '@/platform'

/**
 * What failed is asked for again once the connection is back, the app comes to the front or a screen is looked at again.
 * What stands beside the pages is renewed when the app comes to the front; pages do so themselves.
 */
export const useAskingNow = (): void =>
  useEffect(() => {
    const stopNetwork = onNetworkChange(({ isConnected }) => isConnected && askNow())
    const stopFront = onFront(() => {
      askNow()
      store.dispatch(renew(askedEverywhere))
    })
    const stopNavigation = navigationRef.addListener('state', askNow)
    return () => {
      stopNetwork()
      stopFront()
      stopNavigation()
    }
  }, [])
