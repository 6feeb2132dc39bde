import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import type { SideDragProps } from './types'

/** Below this a finger may still mean to press or to scroll. */
const START = 10

/** Follows a finger sideways over its children, and leaves presses and scrolling to them and to what lies around. */
export function SideDrag({ isEnabled = true, onStart, onMove, onEnd, children }: SideDragProps) {
  const pan = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetX([-START, START])
    .failOffsetY([-START, START])
    .onStart(() => onStart())
    .onUpdate(({ translationX }) => onMove(translationX))
    .onEnd(({ translationX, velocityX }) => onEnd(translationX, velocityX / 1000))
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  )
}
