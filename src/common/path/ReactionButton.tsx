/*
 * A button with a warning icon and a label in the same rust colour, which dims while it is
 * pressed; what a press does is left to the caller.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { Pressable, StyleSheet } from 'react-native'
import { aeroTheme, Text } from '@/ui'

/**
 * This `text` holds the theme's type styles, which is why the component takes its own `text` prop
 * as `label`.
 */
const { colors, text } = aeroTheme

interface ReactionButtonProps {
  text: string
  disabled?: boolean
  onPress: () => void
}

/** The way to report a reaction, at the foot of a sheet that is about something else. */
export const ReactionButton = ({ text: label, disabled, onPress }: ReactionButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <CircleAlert size={22} color={colors.brandAccentRust} />
    <Text text={label} style={styles.label} />
  </Pressable>
)

/**
 * A minimum height, not a fixed one, since a long label shrinks beside the icon and wraps.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
  label: { ...text.semibold.base, flexShrink: 1, textAlign: 'center', color: colors.brandAccentRust },
})
