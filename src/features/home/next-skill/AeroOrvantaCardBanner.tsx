/*
 * Draws a card with a picture on top, then a title, a subtitle, an optional link and the main
 * button. It holds no state: the texts and handlers come in through the props, and a press only
 * calls the handler it was given. A caller leaves out the link by passing no onShowAllergenInfo.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'

interface AeroOrvantaCardBannerProps {
  /**
   * The source is a number, as `require` gives for a bundled picture, not an address.
   */
  image: { src: number; alt: string }
  title: string
  subtitle: string
  CTALabel: string
  onCTAPress: () => void
  /** Tells more before the parent begins. */
  onShowAllergenInfo?: () => void
}

export function AeroOrvantaCardBanner(props: AeroOrvantaCardBannerProps) {
  const { image, title, subtitle, CTALabel, onCTAPress, onShowAllergenInfo } = props
  return (
    <View style={styles.card}>
      <Image source={image.src} accessibilityLabel={image.alt} style={styles.picture} />
      <View style={styles.body}>
        <Text accessibilityRole="header" text={title} style={styles.title} />
        <Text text={subtitle} style={styles.subtitle} />
        {onShowAllergenInfo && (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onShowAllergenInfo} style={styles.link}>
            <Text text="Learn more" style={styles.linkText} />
          </Pressable>
        )}
        <AeroButton text={CTALabel} onPress={onCTAPress} containerStyle={styles.button} />
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The card doesn't clip its children, so the picture rounds its own upper corners. Its 24 has to
 * change together with the radius of the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    borderRadius: 24,
    backgroundColor: colors.backgroundPrimary,
    boxShadow: '0 2px 16px rgba(23, 25, 35, 0.1)',
  },
  picture: { height: 200, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  body: { padding: 20, gap: 8 },
  title: { ...text.semibold['2xl'], color: colors.brandPrimary },
  subtitle: { ...text.regular.base, color: colors.textLighter },
  link: { alignSelf: 'flex-start' },
  linkText: { ...text.semibold.base, textDecorationLine: 'underline', color: colors.brandPrimary },
  button: { marginTop: 8 },
})
