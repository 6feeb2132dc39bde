import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Phones leave the focus of a screen reader where it is. */
export const useKeptFocus = (_button: RefObject<View | null>, _isWaiting: boolean): void => {}
