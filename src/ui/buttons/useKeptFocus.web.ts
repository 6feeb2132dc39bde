import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'
import { lastPlaceIn } from '@/platform/returnFocus.web'

/** A browser takes the focus from a button that can't be pressed for a while: it comes back with the answer. */
export function useKeptFocus(button: RefObject<View | null>, isWaiting: boolean): void {
  useEffect(() => {
    const element = button.current as unknown as HTMLElement | null
    if (!isWaiting || !element || lastPlaceIn(document.body) !== element) return
    return () => {
      if (document.activeElement === document.body) element.focus({ preventScroll: true })
    }
  }, [button, isWaiting])
}
