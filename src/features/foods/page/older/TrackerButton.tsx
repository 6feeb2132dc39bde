/*
 * Draws the button for logging as an icon over one line of text. What a press does and whether it
 * is allowed come from the caller.
 */
import { Pressable, StyleSheet } from 'react-native'
import { colors, Icon, Text, typography } from '@/ui'

/**
 * `onPress` is the one thing a caller must give. Without `disabled` the button can be pressed.
 */
interface TrackerButtonProps {
  buttonText?: string
  onPress: () => void
  disabled?: boolean
}

/** The way to log a food: a plus with a few words below. */
export const TrackerButton = ({ buttonText = '', onPress, disabled = false }: TrackerButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.column, (disabled || pressed) && styles.faint]}
  >
    <Icon icon="addNewCircle" size={36} color={colors.palette.primary100} />
    <Text numberOfLines={1} text={buttonText} style={styles.label} />
  </Pressable>
)

/**
 * `faint` serves both a pressed and a disabled button, so the two look alike.
 */
const styles = StyleSheet.create({
  column: { minWidth: 60, alignItems: 'center', gap: 4, padding: 8, borderRadius: 8 },
  faint: { opacity: 0.5 },
  label: {
    minWidth: 44,
    fontFamily: typography.primary.bold,
    fontSize: 10,
    lineHeight: 12,
    textAlign: 'center',
    color: colors.palette.primary100,
  },
})
