import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'

/** iOS shows modal screens above the app's own views; this layer lies above those too. */
export const WindowLayer = ({ children }: { children?: ReactNode }) => (
  <FullWindowOverlay>
    <View style={styles.layer}>{children}</View>
  </FullWindowOverlay>
)

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
