/*
 * Draws a pressable row with a back chevron and a name, and hands the press to the caller's
 * `onPress`. Its spoken label puts the word for going back before the name, since the chevron is
 * only seen. `isSmall` changes the chevron and the lettering together.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

interface BackRowProps {
  name: string
  isSmall?: boolean
  onPress: () => void
}

/** Heads the second of `TwoPages` with the name of what has been opened, and leads back to the first. */
export const BackRow = ({ name, isSmall, onPress }: BackRowProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={`${translate('spoken.back')}: ${name}`}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <ChevronLeft size={isSmall ? 16 : 24} color={colors.brandPrimary} />
    <Text text={name} style={[styles.name, isSmall && styles.smallName]} />
  </Pressable>
)

/**
 * May stand below the component, which reads it only on rendering, after the module has run.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  name: { ...text.bold.lg, flex: 1, color: colors.brandPrimary },
  smallName: text.medium.lg,
})
