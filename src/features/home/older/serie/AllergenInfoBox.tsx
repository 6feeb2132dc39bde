/*
 * Shows a short text with a link to the article about allergens, and a button that hands the
 * report of a reaction to the parent. It doesn't listen for the language itself, so its translated
 * words are renewed when the parent renders.
 */
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, Text } from '@/ui'
import { ALLERGEN_INTRODUCTION } from '../articles'

/**
 * Start of the translation keys used here: with ".cta" it gives the words of the button. The
 * spaces around the link are added in the code, not taken from the texts.
 */
const texts = 'orvanta.reportAllergenDisclaimer.infoBox'

/** What to read about allergens, and the way out when the baby reacts. */
export const AllergenInfoBox = ({ onPressReportAllergen }: { onPressReportAllergen: () => void }) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" tx={`${texts}.title`} style={styles.title} />
    <Text style={styles.text}>
      {`${translate(`${texts}.descriptionStart`)} `}
      <Text
        tx={`${texts}.descriptionLink`}
        onPress={() => navigate(Routes.article, { id: ALLERGEN_INTRODUCTION })}
        style={styles.link}
      />
      {` ${translate(`${texts}.descriptionEnd`)}`}
    </Text>
    <AeroButton variant="secondary" text={translate(`${texts}.cta`)} onPress={onPressReportAllergen} />
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  title: { ...text.bold.base, color: colors.brandPrimary },
  text: { ...text.regular.base, marginBottom: 8, color: colors.textLighter },
  link: { ...text.bold.base, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
