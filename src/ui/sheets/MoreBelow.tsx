import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

const HEIGHT = 32

/** Above what stands still at the end of a sheet: the text that scrolls below it fades, so that a parent sees that there is more. */
export const MoreBelow = () => (
  <LinearGradient colors={['rgba(255, 255, 255, 0)', '#FFFFFF']} style={styles.edge} pointerEvents="none" />
)

const styles = StyleSheet.create({
  edge: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: HEIGHT },
})
