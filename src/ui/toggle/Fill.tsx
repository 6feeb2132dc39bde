import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

interface FillProps {
  isOn: boolean
  style: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The layer over a control's outer shape that fades in as it turns on, with whatever lies on it. */
export function Fill({ isOn, style, children }: FillProps) {
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isOn ? 1 : 0) }), [isOn])
  return <Animated.View style={[styles.fill, style, fade]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
