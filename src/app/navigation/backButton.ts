/*
 * Subscribes once to Android's hardware back key and settles each press from the navigator's state
 * at that moment. True tells React Native the press is used up; false leaves it to earlier
 * listeners and then to the system's default.
 */
import { useEffect, useRef } from 'react'
import { BackHandler, Platform } from 'react-native'
import { goBack, navigationRef } from '@/core/navigation/navigate'
import { Routes } from '@/core/navigation/routes'
import { getActiveRouteName } from './activeRoute'

export const exitRoutes: readonly string[] = [Routes.welcome]
export const canExit = (name: string): boolean => exitRoutes.includes(name)

/** Android's back key leaves the app where `canExit` says so and goes back one step elsewhere. */
export function useBackButtonHandler(mayExit: (name: string) => boolean): void {
  // The listener is registered only once and would otherwise keep calling the first render's
  // predicate.
  const latest = useRef(mayExit)
  useEffect(() => {
    latest.current = mayExit
  }, [mayExit])

  useEffect(() => {
    if (Platform.OS !== 'android') return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      // Before the navigator is ready there is no state to judge by.
      if (!navigationRef.isReady()) return false
      const state = navigationRef.getRootState()
      const name = state && getActiveRouteName(state)
      if (name && latest.current(name)) {
        BackHandler.exitApp()
        return true
      }
      if (!navigationRef.canGoBack()) return false
      goBack()
      return true
    })
    return () => subscription.remove()
  }, [])
}
