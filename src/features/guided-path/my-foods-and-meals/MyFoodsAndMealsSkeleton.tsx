/*
 * Draws placeholder cards, five to a column, sized from the frame's width.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'

/** In the place of what is still to come: foods in two columns, meals in one. */
export function MyFoodsAndMealsSkeleton({ columns }: { columns: 1 | 2 }) {
  const frame = useFrameWidth()
  // 56 is the padding of 20 on both sides plus the gap of 16. A frame of 390 gives cards of 167 in
  // two columns, or 350 in one; the height follows `cardWidth` in both cases.
  const cardWidth = (frame - 56) / 2
  const width = columns === 2 ? cardWidth : frame - 40
  return (
    <View aria-busy style={styles.grid}>
      {['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j'].slice(0, 5 * columns).map((key) => (
        <AeroSkeletonView
          key={key}
          width={width}
          height={0.88 * cardWidth}
          borderRadius={10}
          backgroundColor={aeroTheme.colors.backgroundTertiary}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 20, overflow: 'hidden' },
})
