/*
 * Shows the span of a week between two arrows. It keeps no state of its own: an arrow reports a
 * step through onTurn, the caller works out the other week, and its days come back as week and
 * give the new text.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { rangeOf, type WeekDay } from '@/model/weeks'
import { aeroTheme, Text } from '@/ui'

interface WeekHeaderProps {
  week: readonly WeekDay[]
  /**
   * A step and not a position: the caller adds it to its offset, so going back from 0 gives -1,
   * and forward again gives 0.
   */
  onTurn: (weeks: 1 | -1) => void
}

export function WeekHeader({ week, onTurn }: WeekHeaderProps) {
  useLanguage()
  // After a turn the focus is still on the arrow, so the label is a live region: a screen reader
  // can then speak the new span unasked.
  return (
    <View style={styles.row}>
      <Arrow Icon={ChevronLeft} label="spoken.previous" onPress={() => onTurn(-1)} />
      <Text accessibilityRole="header" aria-live="polite" text={rangeOf(week)} style={styles.label} />
      <Arrow Icon={ChevronRight} label="spoken.next" onPress={() => onTurn(1)} />
    </View>
  )
}

interface ArrowProps {
  Icon: typeof ChevronLeft
  label: TranslationKey
  onPress: () => void
}

/**
 * The circle is 40 wide, and a hitSlop of 16 on each side makes 72 that can be touched.
 */
const Arrow = ({ Icon, label, onPress }: ArrowProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate(label)}
    hitSlop={16}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
  >
    <Icon size={20} color={colors.brandPrimary} />
  </Pressable>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  label: { ...text.semibold.lg, color: colors.brandPrimary },
  arrow: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  pressed: { opacity: 0.6 },
})
