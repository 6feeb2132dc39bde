/*
 * Looks up a drawing by its key and puts it in a plain view, or in a touchable one when `onPress`
 * is given.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native'
import { type IconKey, iconRegistry } from './iconRegistry'
import { imageButtonRole } from './imageButtonRole'

export interface IconProps extends Omit<TouchableOpacityProps, 'style'> {
  icon: IconKey
  color?: string
  size?: number
  containerStyle?: StyleProp<ViewStyle>
}

export function Icon({ icon, color, size = 24, containerStyle, ...rest }: IconProps) {
  const Drawing = iconRegistry[icon]
  const drawing = <Drawing color={color} width={size} height={size} />
  if (!rest.onPress) {
    return (
      <View {...rest} style={containerStyle}>
        {drawing}
      </View>
    )
  }
  // Widens the touch area to 44 across: a size of 24 gets 10 on each side, 44 or more gets none. A
  // caller's own `hitSlop` replaces it.
  const reach = Math.max(0, (44 - size) / 2)
  return (
    <TouchableOpacity accessibilityRole={imageButtonRole} hitSlop={reach} {...rest} style={containerStyle}>
      {drawing}
    </TouchableOpacity>
  )
}
