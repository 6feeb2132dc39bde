import { Platform } from 'react-native'

export const DEFAULT_STACK_NAVIGATOR_OPTIONS = { headerShown: false, gestureEnabled: true } as const
export const DEFAULT_TAB_NAVIGATOR_CONFIG = { headerShown: false } as const

/** A short fade in place of the page that slides in. */
export const QUIET_ANIMATION =
  Platform.OS === 'ios' ? ({ animation: 'fade', animationDuration: 100 } as const) : ({ animation: 'default' } as const)

/** Cheap Android phones drop frames in a transition; their screens change at once. */
export const SCREEN_ANIMATION = { animation: Platform.OS === 'android' ? 'none' : 'default' } as const
