import { useEffect } from 'react'
import type { ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated'

type AeroSkeletonViewProps = Pick<ViewStyle, 'width' | 'height' | 'borderRadius' | 'backgroundColor' | 'aspectRatio'>

/** A pulsing box in the place of what is still loading. */
export function AeroSkeletonView(props: AeroSkeletonViewProps) {
  const opacity = useSharedValue(1)
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0.5, { duration: 500 }), -1, true)
  }, [opacity])
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }))
  return <Animated.View style={[props, pulse]} />
}
