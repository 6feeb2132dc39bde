/*
 * Shows a title, a text and a collage of four pictures, then goes on through useGoOn(). The route
 * param `isReadyToGo` switches between two sets of words, while the layout and the reported screen
 * name stay the same.
 */
import { StyleSheet, View } from 'react-native'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from '../questions/QuestionText'
import { useGoOn } from './useGoOn'

/**
 * The heights are paired so that both columns end level: 166 + 220 = 386 on the left and 222 + 164
 * = 386 on the right, each plus the gap of 12. Changing one height means changing another to
 * match.
 */
const columns = [
  [
    { picture: require('~assets/onboarding-v3/emotion-1.png') as number, height: 166 },
    { picture: require('~assets/onboarding-v3/emotion-3.png') as number, height: 220 },
  ],
  [
    { picture: require('~assets/onboarding-v3/emotion-2.png') as number, height: 222 },
    { picture: require('~assets/onboarding-v3/emotion-4.png') as number, height: 164 },
  ],
]

/** Answers how the parent feels about the first bite. */
export function OnboardingV3EmotionsScreen() {
  const { isReadyToGo } = useParams(Routes.onboardingV3Emotions)
  const { babyName } = useAskedBaby()
  const goOn = useGoOn()
  useScreenViewed('emotions')
  useLanguage()
  // `as const` keeps the two possible prefixes as literal types, so the keys built from them can
  // be checked as translation keys. A missing param counts as 'emotions'.
  const words = `tastara.onboardingV3.${isReadyToGo ? 'readyToGo' : 'emotions'}` as const

  return (
    <Page footer={<AeroButton text={translate(`${words}.cta`)} onPress={goOn} />}>
      <View style={styles.texts}>
        <QuestionText text={`${words}.title`} babyName={babyName} />
        <Text text={translate(`${words}.description`, { babyName })} style={styles.description} />
      </View>
      <View style={styles.collage}>
        {columns.map((pictures, index) => (
          <View key={index === 0 ? 'left' : 'right'} style={styles.column}>
            {pictures.map(({ picture, height }) => (
              <Image key={picture} source={picture} style={[styles.picture, { height }]} />
            ))}
          </View>
        ))}
      </View>
    </Page>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  texts: { gap: 12 },
  description: { ...text.regular.lg, color: colors.textLighter, textAlign: 'center' },
  collage: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 12 },
  picture: { width: '100%', borderRadius: 16 },
})
