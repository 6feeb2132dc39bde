/*
 * Keeps the navigation state in storage under one key and reads it back at the start. A navigation
 * container takes its initial state only when it mounts, so it has to wait for `isRestored`.
 */
import type { InitialState, NavigationState } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { type FastStorage, settings } from '@/platform'

export const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE'

const isRestoring = settings.persistNavigation === 'always' || settings.persistNavigation === 'prod'

/** Every state is written; it is read back only in builds that ask for it. */
export function useNavigationPersistence(storage: Pick<FastStorage, 'load' | 'save'>, key: string) {
  const [initialNavigationState, setInitialState] = useState<InitialState>()
  // Begins as true where nothing is restored, and then the effect reads no storage.
  const [isRestored, setIsRestored] = useState(!isRestoring)

  const restoreState = useCallback(async () => {
    try {
      const state = (await storage.load(key)) as InitialState | null
      if (state) setInitialState(state)
    } finally {
      // Set after a failed read too, so that the wait ends and navigation begins without a saved
      // state.
      setIsRestored(true)
    }
  }, [storage, key])

  useEffect(() => {
    if (!isRestored) void restoreState().catch(() => {})
  }, [isRestored, restoreState])

  // An undefined state is stored as null, which `restoreState` passes over.
  const onNavigationStateChange = useCallback(
    (state: NavigationState | undefined) => storage.save(key, state ?? null),
    [storage, key],
  )
  return { initialNavigationState, isRestored, onNavigationStateChange, restoreState }
}
