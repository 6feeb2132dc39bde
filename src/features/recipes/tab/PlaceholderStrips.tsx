/*
 * Holds the place of the idea lists with three grey rows, each a bar for the name and two skeleton
 * cards.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme } from '@/ui'

const { backgroundTertiary } = aeroTheme.colors

/** Rows of cards before the first have arrived. */
export const PlaceholderStrips = () => (
  <View aria-busy style={styles.rows}>
    {['a', 'b', 'c'].map((key) => (
      <View key={key} style={styles.row}>
        <View style={styles.name} />
        <View style={styles.cards}>
          <AeroSkeletonView width={300} height={240} borderRadius={16} backgroundColor={backgroundTertiary} />
          <AeroSkeletonView width={300} height={240} borderRadius={16} backgroundColor={backgroundTertiary} />
        </View>
      </View>
    ))}
  </View>
)

/**
 * The gap of 16 and the card width of 300 match those of MealsStrip, so cards land where their
 * skeletons stood. What reaches past the edge is cut off, as nothing scrolls here.
 */
const styles = StyleSheet.create({
  rows: { flex: 1, overflow: 'hidden', paddingLeft: 16 },
  row: { paddingTop: 14, paddingBottom: 16, gap: 22 },
  name: { width: 180, height: 18, borderRadius: 4, backgroundColor: backgroundTertiary },
  cards: { flexDirection: 'row', gap: 16 },
})
