import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useKeyboardHold } from './useKeyboardHold'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

interface AnchoredLayerProps {
  /** The control's place in the window. */
  anchor: Box
  onPress: () => void
  /** Draws what belongs to the control; gets the control's place in the layer and the layer's size. */
  children: (anchor: Box, size: { width: number; height: number }) => ReactNode
}

/** Covers the window, takes the next press anywhere and holds what is drawn beside a control. */
export function AnchoredLayer({ anchor, onPress, children }: AnchoredLayerProps) {
  const layer = useRef<View>(null)
  const [own, setOwn] = useState<Box>()
  useKeyboardHold(layer, onPress)
  return (
    <View
      ref={layer}
      style={StyleSheet.absoluteFill}
      onLayout={() => layer.current?.measureInWindow((x, y, width, height) => setOwn({ x, y, width, height }))}
    >
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onPress} />
      {own && children({ ...anchor, x: anchor.x - own.x, y: anchor.y - own.y }, own)}
    </View>
  )
}
