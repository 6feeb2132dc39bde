import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import type { View } from 'react-native'
import { onBack } from '../onBack'
import { returnFocus } from '../returnFocus.web'

/**
 * Opens the browser's modal dialog, which keeps the focus inside and lies above everything else. `first` is the control
 * that a hurried press of Enter may meet.
 */
export function useModal(
  dialog: RefObject<HTMLDialogElement | null>,
  onLeave: () => void,
  first?: RefObject<View | null>,
) {
  const leave = useEffectEvent(onLeave)
  useEffect(() => onBack(leave), [])
  // It has to be closed while it is still on the page.
  useLayoutEffect(() => {
    const element = dialog.current
    if (!element) return
    element.showModal()
    ;(first?.current as HTMLElement | null | undefined)?.focus()
    return () => {
      element.close()
      returnFocus(element)
    }
  }, [dialog, first])
}
