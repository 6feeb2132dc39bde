import { useState } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated'
import { type Spot, strayTaps } from './strayTaps'

export const GestureRoot = ({ children, ...props }: ViewProps) => {
  const [isStray] = useState(strayTaps)
  const takesStrayTap = ({ nativeEvent, target }: GestureResponderEvent) =>
    isStray(nativeEvent, target as unknown as Spot | null)
  return (
    <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={takesStrayTap}>
      {/* What moves asks by itself whether it may: left alone, the library would end every movement at once. */}
      <ReducedMotionConfig mode={ReduceMotion.Never} />
      {children}
    </GestureHandlerRootView>
  )
}
