import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Covers the whole window without taking the touches beside its content. */
export const WindowLayer = ({ children }: { children?: ReactNode }) => <View style={styles.layer}>{children}</View>

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
