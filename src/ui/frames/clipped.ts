/*
 * Cuts off what a frame's children draw outside its bounds.
 */
import type { ViewStyle } from 'react-native'

export const CLIPPED: ViewStyle = { overflow: 'hidden' }
