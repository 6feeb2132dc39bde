/*
 * Draws a card with a title, a description and one button over two pictures. The pictures come
 * first in the card, so the texts and the button lie on top of them.
 */
import { StyleSheet, View } from 'react-native'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'

/**
 * The texts arrive ready to show, since the card does no translating itself.
 */
interface AeroTastaraBannerProps {
  title: string
  description: string
  ctaLabel: string
  onCtaPress: () => void
}

/** Invites to make a plan for the week. */
export const AeroTastaraBanner = ({ title, description, ctaLabel, onCtaPress }: AeroTastaraBannerProps) => (
  <View style={styles.card}>
    <Image source={require('~assets/home/gradient-banner.png') as number} style={StyleSheet.absoluteFill} />
    <Image
      source={require('~assets/home/banner-calendar.png') as number}
      resizeMode="contain"
      style={styles.calendar}
    />
    <Text accessibilityRole="header" text={title} style={styles.title} />
    <Text text={description} style={styles.description} />
    <AeroButton variant="tertiary" text={ctaLabel} onPress={onCtaPress} containerStyle={styles.button} />
  </View>
)

const { colors, text } = aeroTheme

/**
 * On a screen 390 wide the card is 350 and the calendar starts at 350 - 120 = 230. The
 * description, 20 in and at most 210 wide, ends just there. `overflow` clips the pictures to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, padding: 20, borderRadius: 24, overflow: 'hidden' },
  calendar: { position: 'absolute', right: 0, bottom: 0, width: 120, height: 120 },
  title: { ...text.semibold.lg, color: colors.brandPrimary },
  // Beside the calendar.
  description: { ...text.regular.base, maxWidth: 210, marginTop: 4, marginBottom: 20, color: colors.textLighter },
  button: {
    alignSelf: 'flex-start',
    maxWidth: 200,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderColor: colors.brandPrimary,
  },
})
