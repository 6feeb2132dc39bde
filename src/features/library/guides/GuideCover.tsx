/*
 * Draws the picture at the head of a guide, with a shade at its top and bottom and a round back
 * button over it. Height and button position both follow the safe area at the top of the screen.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { goBack } from '@/core/navigation'
import { translate } from '@/i18n'
import { getImageUrl } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import { aeroTheme, Image, Shade } from '@/ui'

const HEIGHT = 209

/** The guide's picture, which fades into the page, with the way back on it. */
export function GuideCover({ address }: { address: Maybe<string> }) {
  // With an inset of 20, a window 667 high gives 0.25 * 667 + 20 = 186.75, while one 844 high
  // would give 231 and is held to 209.
  const { top } = useSafeAreaInsets()
  // A low screen needs its room for the text.
  const height = Math.min(HEIGHT, 0.25 * useWindowDimensions().height + top)
  // Later children lie on top, so the button must come after the picture and shades.
  return (
    <View style={[styles.cover, { height }]}>
      <Image uri={getImageUrl(address, '?w=1200')} style={StyleSheet.absoluteFill} />
      <Shade from="top" reach={0.6} strength={0.5} />
      <Shade from="bottom" reach={0.4} ink="light" strength={1} />
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.back')}
        hitSlop={4}
        onPress={goBack}
        style={[styles.back, { top: top + 20 }]}
      >
        <ChevronLeft size={24} color={colors.brandPrimary} />
      </Pressable>
    </View>
  )
}

const { colors } = aeroTheme
const styles = StyleSheet.create({
  cover: { backgroundColor: colors.backgroundTertiary },
  back: {
    position: 'absolute',
    left: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
})
