import type { RefObject } from 'react'
import type { View } from 'react-native'

/** iOS scroll views make room for the keyboard themselves, browsers shrink the page. */
export const useKeyboardOverlap = (_view: RefObject<View | null>): number => 0
