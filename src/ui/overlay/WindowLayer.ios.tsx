import { StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { WindowLayerProps } from './windowLayerProps'

/** iOS shows modal screens above the app's own views; this layer lies above those too. */
export const WindowLayer = ({ children, isModal = false }: WindowLayerProps) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
    <View style={styles.layer}>{children}</View>
  </FullWindowOverlay>
)

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
