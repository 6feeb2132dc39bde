/*
 * Draws the eye button of a password input. It holds no state: a press is passed on to the parent,
 * and the icon changes once the flag comes back changed.
 */
import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { colors } from '@/ui'

interface TogglePasswordProps {
  showPassword: boolean
  onPress: () => void
}

/** The eye of a password field; whoever shows it keeps the flag. */
export const TogglePassword = ({ showPassword, onPress }: TogglePasswordProps) => {
  useLanguage()
  // The icon shows the present state, the label the coming action: an open eye is labelled as
  // hiding the password.
  const Drawing = showPassword ? Eye : EyeOff
  return (
    <View style={styles.slot}>
      <Pressable
        accessibilityRole="button"
        aria-label={translate(showPassword ? 'spoken.hidePassword' : 'spoken.showPassword')}
        hitSlop={10}
        onPress={onPress}
      >
        <Drawing size={24} color={colors.text} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({ slot: { height: '100%', justifyContent: 'center', paddingHorizontal: 4 } })
