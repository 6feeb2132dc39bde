import { StyleSheet, View } from 'react-native'

interface PointerProps {
  color: string
  borderColor?: string
  /** Distance of its tip from the left edge of the bubble. */
  x: number
  /** The edge of the bubble that it stands on. */
  edge: 'top' | 'bottom'
}

const SIZE = 14

/** The tip of a speech bubble: a square on its corner, half hidden behind the bubble's edge. */
export const Pointer = ({ color, borderColor = color, x, edge }: PointerProps) => (
  <View
    style={[
      styles.tip,
      { left: x - SIZE / 2, backgroundColor: color, borderColor },
      edge === 'top' ? styles.up : styles.down,
    ]}
  />
)

const styles = StyleSheet.create({
  tip: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: 2, transform: [{ rotate: '45deg' }] },
  up: { top: -SIZE / 2, borderTopWidth: 1, borderLeftWidth: 1 },
  down: { bottom: -SIZE / 2, borderBottomWidth: 1, borderRightWidth: 1 },
})
