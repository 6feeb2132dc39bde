import { getActionFromState, getStateFromPath } from '@react-navigation/native'
import { APP_SCHEMES } from '@/platform'
import { linking } from './linking'
import { navigationRef } from './navigate'

/** In a browser the container follows only the page's own address, so app links are followed here by the same table. */
export function followLink(url: string): void {
  const scheme = APP_SCHEMES.find((prefix) => url.startsWith(prefix))
  if (!scheme || !navigationRef.isReady()) return
  const state = getStateFromPath(url.slice(scheme.length), linking.config)
  const action = state && getActionFromState(state, linking.config)
  if (action) navigationRef.dispatch(action)
  else if (state) navigationRef.resetRoot(state)
}
