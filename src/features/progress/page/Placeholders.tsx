/*
 * Fills the room of coming content with equal skeleton blocks that wrap like the cards they stand
 * for.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme } from '@/ui'

interface PlaceholdersProps {
  count: number
  width: number
  height: number
  radius?: number
}

/** In the place of what is still on its way. */
export const Placeholders = ({ count, width, height, radius = 16 }: PlaceholdersProps) => (
  <View aria-busy style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <AeroSkeletonView
        // biome-ignore lint/suspicious/noArrayIndexKey: all alike
        key={index}
        width={width}
        height={height}
        borderRadius={radius}
        backgroundColor={aeroTheme.colors.backgroundTertiary}
      />
    ))}
  </View>
)

/**
 * The gap equals `GAP` in `Cards`, so two blocks of card width fit in a row just as two cards do.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } })
