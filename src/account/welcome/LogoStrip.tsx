/*
 * Renders an empty view whose vertical margins take up 80 points.
 */
import { StyleSheet, View } from 'react-native'

export const LogoStrip = () => <View style={styles.strip} />

const styles = StyleSheet.create({ strip: { marginVertical: 40 } })
