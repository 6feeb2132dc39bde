import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native'
import { colors } from '../tokens/colors'

/** A dimming layer over its parent with a spinner in its middle. */
export function FullScreenLoadingIndicator() {
  return (
    <View style={styles.layer}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={colors.palette.primary100} style={styles.spinner} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: 64,
    height: 64,
    borderRadius: 16,
    backgroundColor: colors.palette.neutral300,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The large spinner of iOS is drawn off the centre of its own box.
  spinner: Platform.select({ ios: { left: 3, top: 3 }, default: {} }),
})
