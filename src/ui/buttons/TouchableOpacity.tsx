/*
 * Lets React Native's touchable take theme-aware `sx` beside a plain `style`: the resolved `sx`
 * comes first in the array, so `style` wins wherever both set the same property.
 */
import type { ComponentRef, Ref } from 'react'
import { type TouchableOpacityProps as NativeProps, TouchableOpacity as NativeTouchableOpacity } from 'react-native'
import { resolveSx, type Sx } from '../styling/sx'
import { useTheme } from '../styling/ThemeProvider'

export interface TouchableOpacityProps extends NativeProps {
  sx?: Sx
  ref?: Ref<ComponentRef<typeof NativeTouchableOpacity>>
}

export function TouchableOpacity({ sx, style, ...rest }: TouchableOpacityProps) {
  const theme = useTheme()
  return <NativeTouchableOpacity {...rest} style={[resolveSx(sx, theme), style]} />
}
