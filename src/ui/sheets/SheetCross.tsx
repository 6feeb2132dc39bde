/*
 * Draws the round close button of a sheet, pale while it is pressed or disabled; what closing
 * means is left to the caller's `onPress`.
 */
import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme } from '../tokens/aero'

/** At the top right of a sheet. */
export const SheetCross = ({ onPress, disabled }: { onPress: () => void; disabled?: boolean }) => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate('spoken.close')}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.cross, (pressed || disabled) && styles.pale]}
  >
    <X size={20} color={colors.brandPrimary} />
  </Pressable>
)

/**
 * May stand below the component, which reads it only when it renders, after the module has run.
 */
const { colors } = aeroTheme

const styles = StyleSheet.create({
  cross: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  pale: { opacity: 0.5 },
})
