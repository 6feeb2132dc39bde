/*
 * Renders its caller again when the browser's visual viewport resizes and `getKeyboardHeight` then
 * gives another number.
 */
import { useSyncExternalStore } from 'react'
import { getKeyboardHeight } from '../overlay/keyboardHeight'

const view = window.visualViewport

const subscribe = (listener: () => void) => {
  view?.addEventListener('resize', listener)
  return () => view?.removeEventListener('resize', listener)
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, getKeyboardHeight)
