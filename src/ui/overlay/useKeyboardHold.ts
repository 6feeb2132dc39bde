import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Phones keep what lies below out of reach by themselves. */
export const useKeyboardHold = (_layer: RefObject<View | null>, _onClose: () => void): void => {}
