/*
 * Subtracts the keyboard's height from the window's, reading it again once the keyboard has shown
 * or hidden.
 */
import { useSyncExternalStore } from 'react'
import { Keyboard, useWindowDimensions } from 'react-native'
import { getKeyboardHeight } from '../overlay/keyboardHeight'

/**
 * Stays outside the hook: a new function on each render would subscribe again.
 */
const subscribe = (listener: () => void) => {
  const changes = [Keyboard.addListener('keyboardDidShow', listener), Keyboard.addListener('keyboardDidHide', listener)]
  return () => {
    for (const change of changes) change.remove()
  }
}

/** Of the window, above the keyboard. */
export const useVisibleHeight = () => useWindowDimensions().height - useSyncExternalStore(subscribe, getKeyboardHeight)
