import { useState } from 'react'
import type { GestureResponderEvent, ViewProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { type Spot, strayTaps } from './strayTaps'

export const GestureRoot = (props: ViewProps) => {
  const [isStray] = useState(strayTaps)
  const takesStrayTap = ({ nativeEvent, target }: GestureResponderEvent) =>
    isStray(nativeEvent, target as unknown as Spot | null)
  return <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={takesStrayTap} />
}
