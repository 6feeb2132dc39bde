import { useRef } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

type Touch = GestureResponderEvent['nativeEvent']

/** Two taps as close as this in time and place are a double tap. */
const HURRY_MS = 300
const NEAR = 24

const belongTogether = (one: Touch, other: Touch) =>
  other.timestamp - one.timestamp < HURRY_MS && Math.hypot(other.pageX - one.pageX, other.pageY - one.pageY) < NEAR

/**
 * The second tap of a hurried parent belongs to what the first one hit. When that has made way for another page, a sheet
 * or a message, the tap would press whatever has come up in its place.
 */
export const GestureRoot = (props: ViewProps) => {
  const first = useRef<Touch>(undefined)
  const takesStrayTap = ({ nativeEvent }: GestureResponderEvent) => {
    if (first.current && belongTogether(first.current, nativeEvent)) return nativeEvent.target !== first.current.target
    first.current = { ...nativeEvent }
    return false
  }
  return <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={takesStrayTap} />
}
