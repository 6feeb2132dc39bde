import type { ViewStyle } from 'react-native'

/** Hidden, it would still be scrolled aside by the browser to show what has the focus. */
export const CLIPPED = { overflow: 'clip' } as unknown as ViewStyle
