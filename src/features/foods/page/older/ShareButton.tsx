/*
 * Draws a small square button that hands a food's web address to the platform's share function,
 * with a translated tip before it.
 */
import Upload from 'lucide-react-native/icons/upload'
import { Pressable, StyleSheet } from 'react-native'
import { captureException, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { translate } from '@/i18n'
import { share } from '@/platform'
import { colors } from '@/ui'

interface ShareButtonProps {
  item: { title: string; url: string }
  buttonSize?: number
  iconSize?: number
}

/** Hands the address of a food's page on the web to somebody else. */
export function ShareButton({ item, buttonSize = 26, iconSize = 15 }: ShareButtonProps) {
  const press = () => {
    // Counted at the press, before the outcome of the sharing is known. An empty title is sent as
    // 'unknown'.
    trackMixpanel(MIXPANEL_EVENTS.Share, { Food_Name: item.title.toLowerCase() || 'unknown' })
    // A rejected promise ends in the reports and the parent sees no message.
    share({ message: `${translate('food.shareTip')} ${item.url}` }).catch(captureException)
  }
  // `hitSlop` fills the touch area up to 44: a button of 28 gets 8 on each side, the default of 26
  // gets 9.
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={translate('spoken.share')}
      hitSlop={(44 - buttonSize) / 2}
      onPress={press}
      style={({ pressed }) => [styles.square, { width: buttonSize, height: buttonSize }, pressed && styles.pressed]}
    >
      <Upload size={iconSize} color={colors.palette.primary100} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.palette.neutral100,
  },
  pressed: { opacity: 0.7 },
})
