/*
 * Stands in for the library while it loads, with a bar for a name and three rows of two skeleton
 * cards. The side padding of 16 and the gaps of 12 match those of `CardPair`, so the cards arrive
 * in the same columns.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme } from '@/ui'

const { backgroundTertiary } = aeroTheme.colors

/** The cards before the library has arrived. */
export const PlaceholderPairs = () => (
  <View aria-busy style={styles.room}>
    <View style={styles.name} />
    {['a', 'b', 'c'].map((key) => (
      <View key={key} style={styles.row}>
        {['left', 'right'].map((side) => (
          <View key={side} style={styles.half}>
            <AeroSkeletonView height={246} borderRadius={16} backgroundColor={backgroundTertiary} />
          </View>
        ))}
      </View>
    ))}
  </View>
)

/**
 * `overflow` cuts off the rows that don't fit.
 */
const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden', paddingHorizontal: 16, paddingTop: 20, gap: 12 },
  name: { width: 160, height: 20, borderRadius: 4, marginBottom: 4, backgroundColor: backgroundTertiary },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
})
