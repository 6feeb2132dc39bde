/*
 * Lays the stages out as tiles, two in a row, each with a ring for its progress and its title. The
 * width of a card decides how tight a tile is and whether its title stands beside the ring or
 * below it. A press hands the whole stage to the parent, which keeps the selection.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { AeroCircularProgressBar, aeroTheme, growth, isTextLarge, Text } from '@/ui'
import { useCardWidth } from '../page/Cards'
import type { Stage } from './StageSheet'

interface PathProps {
  stages: readonly Stage[]
  onStagePress: (stage: Stage) => void
}

/** The stages of the guided path, each with its share. */
export function Path({ stages, onStagePress }: PathProps) {
  const width = useCardWidth()
  // The longest Spanish words need the room on the smallest phones.
  const isNarrow = width < 160
  // On a frame 375 wide a card is (375 - 40 - 16) / 2 = 159.5, so the tile is narrow but not
  // stacked. At 320 it is 132 and both apply. Large text stacks the tile at any width, because a
  // title beside the ring would have too little room.
  const isStacked = width < 140 || isTextLarge()
  return (
    <View style={styles.stages}>
      {stages.map((stage) => (
        <Pressable
          key={stage.id}
          accessibilityRole="button"
          onPress={() => onStagePress(stage)}
          style={({ pressed }) => [
            styles.stage,
            isNarrow && styles.narrow,
            isStacked && styles.column,
            { width },
            pressed && styles.pressed,
          ]}
        >
          <AeroCircularProgressBar
            progress={stage.progress}
            size={isNarrow ? 50 : 55}
            strokeWidth={4}
            trackColor="#E0E0E0"
          />
          <Text
            maxFontSizeMultiplier={growth.label}
            text={stage.title}
            style={[isStacked ? styles.below : styles.beside, isNarrow && text.semibold.xs]}
          />
        </Pressable>
      ))}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  stages: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  stage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  narrow: { gap: 8, paddingHorizontal: 10 },
  pressed: { opacity: 0.7 },
  column: { flexDirection: 'column' },
  beside: { ...text.semibold.sm, flex: 1, color: colors.brandPrimary },
  below: { ...text.semibold.sm, textAlign: 'center', color: colors.brandPrimary },
})
