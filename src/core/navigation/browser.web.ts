import { getActionFromState, getStateFromPath } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { pathOfAppLink } from '@/platform'
import { linking } from './linking'
import { navigationRef } from './navigate'

/** In a browser the container follows only the page's own address, so app links are followed here by the same table. */
export function followLink(url: string): void {
  const path = pathOfAppLink(url)
  const known: string[] = navigationRef.getRootState()?.routeNames ?? []
  const state = path === undefined ? undefined : getStateFromPath(path, linking.config)
  if (!state?.routes.every(({ name }) => known.includes(name))) return
  const action = getActionFromState(state, linking.config)
  if (action) navigationRef.dispatch(action)
  else navigationRef.resetRoot(state)
}

/**
 * With every sign-in and sign-out the pages so far are forgotten, or the browser's back button would bring another
 * parent's screens back. The container begins anew on an entry that doesn't carry its mark.
 */
export const useFreshHistory = (isLoggedIn: boolean): void =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: it's the change that counts
  useLayoutEffect(() => window.history.replaceState(null, '', '/'), [isLoggedIn])
