/*
 * Introduces two speakers with a title, a shared picture and their names side by side, and moves
 * on through useGoOn(). Nothing is asked or stored here; the opening is reported as
 * 'meet-lumi-and-brenna'.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { Page } from '../page/Page'
import { useGoOn } from './useGoOn'

/** The two therapists who ask whether the baby is ready. */
export function OnboardingV3MeetLumiAndBrennaScreen() {
  // Needed to cap the picture at 35% of the window: 640 high allows 224, less than the 240 that a
  // width of 320 would ask for. `contain` then shrinks the image inside its box instead of
  // cropping it.
  const { height } = useWindowDimensions()
  const goOn = useGoOn()
  useScreenViewed('meet-lumi-and-brenna')
  useLanguage()

  return (
    <Page footer={<AeroButton text={translate('tastara.onboardingV3.profileName.cta')} onPress={goOn} />}>
      <View style={styles.texts}>
        <Text accessibilityRole="header" tx="tastara.onboardingV3.meetLumiAndBrenna.title" style={styles.title} />
        <Text tx="tastara.onboardingV3.meetLumiAndBrenna.description" style={styles.description} />
      </View>
      <Image
        source={require('~assets/onboarding-v3/lumi-and-brenna.png')}
        resizeMode="contain"
        style={[styles.picture, { maxHeight: 0.35 * height }]}
      />
      <View style={styles.names}>
        <Therapist
          name="tastara.onboardingV3.meetLumiAndBrenna.lumiName"
          credentials="tastara.onboardingV3.meetLumiAndBrenna.lumiDescription"
        />
        <Therapist
          name="tastara.onboardingV3.meetLumiAndBrenna.brennaName"
          credentials="tastara.onboardingV3.meetLumiAndBrenna.brennaDescription"
        />
      </View>
    </Page>
  )
}

/**
 * One half of the row of names; `flex: 1` in its style gives both halves the same width. It takes
 * translation keys rather than finished words, since they go to Text as `tx`.
 */
const Therapist = ({ name, credentials }: { name: TranslationKey; credentials: TranslationKey }) => (
  <View style={styles.therapist}>
    <Text tx={name} style={styles.name} />
    <Text tx={credentials} style={styles.credentials} />
  </View>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  texts: { gap: 12 },
  title: { ...text.regular['3xl'], color: colors.brandPrimary, textAlign: 'center' },
  description: { ...text.regular.xl, color: colors.textLighter, textAlign: 'center' },
  picture: { width: '100%', aspectRatio: 320 / 240 },
  names: { flexDirection: 'row', gap: 12 },
  therapist: { flex: 1 },
  name: { ...text.semibold.lg, color: colors.brandPrimary, textAlign: 'center' },
  credentials: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
})
