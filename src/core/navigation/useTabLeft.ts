import { useEffect } from 'react'
import { useNavigation } from './navigate'
import type { ScreenOf } from './stacks'

/** Calls when the parent leaves a tab for another; not when a page or a modal opens over it, from which they come back. */
export function useTabLeft(tab: ScreenOf<'tabs'>, onLeave: () => void): void {
  const navigation = useNavigation()
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        const tabs = navigation.getState()
        if (tabs?.routes[tabs.index]?.name !== tab) onLeave()
      }),
    [navigation, tab, onLeave],
  )
}
