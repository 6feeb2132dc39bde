import type { InitialState, NavigationState } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { type FastStorage, getLaunchLink, settings } from '@/platform'

export const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE'

const isRestoring = settings.persistNavigation === 'always' || settings.persistNavigation === 'prod'

/** What once led to a screen inside a route would lead there again, over the screens that are restored. */
const withoutTargets = (state: InitialState): InitialState => ({
  ...state,
  routes: state.routes.map(({ params, state: inner, ...route }) =>
    inner ? { ...route, state: withoutTargets(inner) } : { ...route, params },
  ),
})

/** Every state is written; it is read back only in builds that ask for it. */
export function useNavigationPersistence(storage: Pick<FastStorage, 'load' | 'save'>, key: string) {
  const [initialNavigationState, setInitialState] = useState<InitialState>()
  const [isRestored, setIsRestored] = useState(!isRestoring)

  const restoreState = useCallback(async () => {
    try {
      // A link that opened the app says itself where to go.
      const state = (await getLaunchLink()) ? null : await storage.load(key)
      if (state) setInitialState(withoutTargets(state as InitialState))
    } finally {
      setIsRestored(true)
    }
  }, [storage, key])

  useEffect(() => {
    if (!isRestored) void restoreState().catch(() => {})
  }, [isRestored, restoreState])

  const onNavigationStateChange = useCallback(
    (state: NavigationState | undefined) => storage.save(key, state ?? null),
    [storage, key],
  )
  return { initialNavigationState, isRestored, onNavigationStateChange, restoreState }
}
