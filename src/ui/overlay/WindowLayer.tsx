import { StyleSheet, View } from 'react-native'
import type { WindowLayerProps } from './windowLayerProps'

/** Covers the whole window without taking the touches beside its content. */
export const WindowLayer = ({ children }: WindowLayerProps) => <View style={styles.layer}>{children}</View>

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
