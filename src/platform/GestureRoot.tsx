/*
 * Wraps its children in the gesture library's root, passes on how many fingers are down, and
 * catches stray taps before a child can respond to them.
 */
import { useState } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated'
import { noteTouches } from './pressing'
import { type Spot, strayTaps } from './strayTaps'

/**
 * `touches` holds only the fingers still down, so lifting the last one reports 0.
 */
const follow = ({ nativeEvent }: GestureResponderEvent) => noteTouches(nativeEvent.touches.length)

export const GestureRoot = ({ children, ...props }: ViewProps) => {
  // React takes `strayTaps` as an initializer and keeps what it returns, so later renders judge
  // with the same function.
  const [isStray] = useState(strayTaps)
  // True in the capture phase makes this root the responder in place of the control inside.
  const takesStrayTap = ({ nativeEvent, target }: GestureResponderEvent) =>
    isStray(nativeEvent, target as unknown as Spot | null)
  return (
    <GestureHandlerRootView
      {...props}
      onStartShouldSetResponderCapture={takesStrayTap}
      onTouchStart={follow}
      onTouchEnd={follow}
      onTouchCancel={follow}
    >
      {/* What moves asks by itself whether it may: left alone, the library would end every movement at once. */}
      <ReducedMotionConfig mode={ReduceMotion.Never} />
      {children}
    </GestureHandlerRootView>
  )
}
