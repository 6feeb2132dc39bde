/*
 * Draws a single pressable line with an optional icon, a translated label and a plus sign. The
 * label takes up the free width, which pushes the plus to the far end. No state is held here; a
 * press goes straight to `onPress`.
 */
import Plus from 'lucide-react-native/icons/plus'
import type { ComponentType } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

interface AddRowProps {
  /**
   * A component, not an element: the row renders it itself and so sets its size and colour.
   */
  Icon?: ComponentType<{ size: number; color: string }>
  tx: TranslationKey
  disabled?: boolean
  onPress: () => void
}

/** A line with a plus sign that adds something. */
export const AddRow = ({ Icon, tx, disabled, onPress }: AddRowProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {Icon && <Icon size={20} color={colors.textLighter} />}
    <Text tx={tx} style={styles.text} />
    <Plus size={20} color={colors.brandPrimary} />
  </Pressable>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  text: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
})
