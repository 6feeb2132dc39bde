import { useLayoutEffect } from 'react'
import { useNavigation } from '@/core/navigation'
import { Header, type HeaderProps } from './Header'

/**
 * Sets the header of the screen that calls it, and sets it again when its title or one of `dependencies` changes.
 * Turned off, it leaves the header that the screen's navigator gives.
 */
export function useHeader(header: HeaderProps, dependencies: readonly unknown[] = [], isOn = true): void {
  const navigation = useNavigation()
  const { title, titleTx } = header

  // biome-ignore lint/correctness/useExhaustiveDependencies: a header is a new object on every render; the caller names what it follows
  useLayoutEffect(() => {
    if (isOn) navigation.setOptions({ headerShown: true, header: () => <Header {...header} /> })
  }, [navigation, isOn, title, titleTx, ...dependencies])
}
