import { Platform } from 'react-native'

export const DEFAULT_STACK_NAVIGATOR_OPTIONS = { headerShown: false, gestureEnabled: true } as const
export const DEFAULT_TAB_NAVIGATOR_CONFIG = { headerShown: false } as const

/** Cheap Android phones drop frames in a transition; their screens change at once. */
export const SCREEN_ANIMATION = { animation: Platform.OS === 'android' ? 'none' : 'default' } as const
