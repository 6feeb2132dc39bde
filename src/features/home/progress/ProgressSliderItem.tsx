/*
 * Draws one progress card: an icon in a circle beside a bar with its label, the whole of it
 * pressable. The item alone decides icon, label and bar, while the parent sets the width and the
 * gap and handles the press.
 */
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import Goal from 'lucide-react-native/icons/goal'
import PartyPopper from 'lucide-react-native/icons/party-popper'
import { Pressable, StyleSheet, View } from 'react-native'
import { AeroLinearProgressBar, aeroTheme, type Drawing, foodDrawings } from '@/ui'
import { labelOf, type SkillProgressItem } from './skillProgress'

/**
 * The two ends go first, whatever the item counts: 100 gives the party popper and 0 the goal. In
 * between, 67 percent of meals gives the pot and 25 percent of foods the carrot.
 */
function iconOf({ progress, completionType }: SkillProgressItem): Drawing {
  if (progress === 100) return PartyPopper
  if (progress === 0) return Goal
  return completionType === 'meals' ? CookingPot : foodDrawings.carrot
}

interface ProgressSliderItemProps {
  item: SkillProgressItem
  /**
   * Must be the width from which the row reckons its snapping interval, or the cards drift away
   * from the stops.
   */
  width: number
  /** To the next card. */
  gap: number
  onPress: () => void
}

/**
 * The same label is the button's accessible name and the bar's visible text, so both always agree.
 */
export function ProgressSliderItem({ item, width, gap, onPress }: ProgressSliderItemProps) {
  const Icon = iconOf(item)
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={labelOf(item)}
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width, marginRight: gap }, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <Icon width={24} height={24} color={colors.brandPrimary} />
      </View>
      <View style={styles.bar}>
        <AeroLinearProgressBar progress={item.progress} showRightSideLabel={false} leftSideLabel={labelOf(item)} />
      </View>
    </Pressable>
  )
}

/**
 * Must stand above the styles, which read it as the module loads; the component reads it only when
 * drawn.
 */
const { colors } = aeroTheme

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  pressed: { opacity: 0.7 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundSecondary,
  },
  bar: { flex: 1 },
})
