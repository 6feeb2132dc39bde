/*
 * Introduces an expert from `meetings`, picked by the name of the current route. The entry gives
 * the picture and its measures, and its `texts` names the translation group for the title,
 * description, name, titles and button. The button moves on through useGoOn().
 */
import { useRoute } from '@react-navigation/native'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { type Meeting, meetings } from './experts'
import { useGoOn } from './useGoOn'

/** Introduces the expert of the section that begins. */
export function MeetScreen() {
  // A route name without an entry gives undefined here and throws, which the casts hide from the
  // compiler. Without `raisedBy` the picture starts below the text.
  const {
    screen,
    texts,
    picture,
    proportions,
    raisedBy = 0,
  } = (meetings as Record<string, Meeting>)[useRoute().name] as Meeting
  const { babyName } = useAskedBaby()
  // Caps the picture at 44% of the window: with proportions of 320 / 304 a width of 320 asks for a
  // height of 304, but a window 640 high allows 281.6.
  const { height } = useWindowDimensions()
  const goOn = useGoOn()
  useScreenViewed(screen)
  useLanguage()
  const words = `tastara.onboardingV3.${texts}` as const

  return (
    <Page footer={<AeroButton text={translate(`${words}.cta`)} onPress={goOn} />}>
      <View style={styles.texts}>
        <Text accessibilityRole="header" text={translate(`${words}.title`).trim()} style={styles.title} />
        <Text text={translate(`${words}.description`, { babyName }).trim()} style={styles.description} />
      </View>
      <Image
        source={picture}
        resizeMode="contain"
        style={[styles.picture, { aspectRatio: proportions, maxHeight: 0.44 * height, marginTop: -raisedBy }]}
      />
      <View>
        <Text text={translate(`${words}.name`).trim()} style={styles.name} />
        <Text text={translate(`${words}.titles`)} style={styles.credentials} />
      </View>
    </Page>
  )
}

const { colors, text } = aeroTheme
/**
 * `zIndex` keeps the texts above a picture that its negative margin pulls up over them.
 */
const styles = StyleSheet.create({
  texts: { gap: 12, zIndex: 1 },
  title: { ...text.regular['3xl'], color: colors.brandPrimary, textAlign: 'center' },
  description: { ...text.regular.xl, color: colors.textLighter, textAlign: 'center' },
  picture: { width: '100%', alignSelf: 'center' },
  name: { ...text.semibold.lg, color: colors.brandPrimary, textAlign: 'center' },
  credentials: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
})
