/*
 * Draws one line of a list of reactions, ticked or not. It keeps no state of its own: whoever
 * renders it passes `isChosen`, changes that in `onPress`, and the row shows the result on the
 * next render.
 */
import { Pressable, StyleSheet } from 'react-native'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, Text, TickBox } from '@/ui'

interface ReactionRowProps {
  label: TranslationKey
  isChosen: boolean
  onPress: () => void
}

export const ReactionRow = ({ label, isChosen, onPress }: ReactionRowProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.option, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    <TickBox isChosen={isChosen} />
    <Text tx={label} style={styles.label} />
  </Pressable>
)

/**
 * `ReactionRow` reads these when it renders, after the module has run to its end, so they may
 * stand below it.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'transparent',
  },
  chosen: { borderColor: colors.warningPrimary, backgroundColor: colors.warningTertiary },
  pressed: { opacity: 0.8 },
  label: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
})
