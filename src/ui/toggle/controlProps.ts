/*
 * Describes what Toggle hands to a control: its state and the caller's styles for outer shape,
 * fill and detail.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import type { IconPictureKey } from '../pictures/iconRegistry'
import type { ToggleState } from './look'

export interface ControlProps extends ToggleState {
  inputOuterStyle?: StyleProp<ViewStyle>
  inputInnerStyle?: StyleProp<ViewStyle>
  inputDetailStyle?: StyleProp<ImageStyle>
  checkboxIcon?: IconPictureKey
  switchAccessibilityMode?: 'text' | 'icon'
}
