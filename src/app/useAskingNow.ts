import { useEffect } from 'react'
import { AppState } from 'react-native'
import { navigationRef } from '@/core/navigation/navigate'
import { askNow } from '@/core/rest'
import { onNetworkChange } from '@/platform'

/** What failed is asked for again once the connection is back, the app comes to the front or a screen is looked at again. */
export const useAskingNow = (): void =>
  useEffect(() => {
    const stopNetwork = onNetworkChange(({ isConnected }) => isConnected && askNow())
    const front = AppState.addEventListener('change', (state) => state === 'active' && askNow())
    const stopNavigation = navigationRef.addListener('state', askNow)
    return () => {
      stopNetwork()
      front.remove()
      stopNavigation()
    }
  }, [])
