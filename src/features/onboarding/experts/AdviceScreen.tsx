/*
 * Shows a piece of advice from `advices`, picked by the name of the current route, so one
 * component serves several screens. Its texts stand above a picture with a faded lower edge, and
 * the button moves on through useGoOn().
 */
import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, Image, Text } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { type Advice, advices } from './experts'
import { Fade } from './Fade'
import { useGoOn } from './useGoOn'

/** What an expert wants a parent to remember. */
export function AdviceScreen() {
  // The casts tell the compiler that an entry exists. Under a route name that `advices` lacks, the
  // lookup gives undefined and the destructuring throws.
  const { screen, texts, picture, cta } = (advices as Record<string, Advice>)[useRoute().name] as Advice
  const { babyName } = useAskedBaby()
  const goOn = useGoOn()
  useScreenViewed(screen)
  useLanguage()

  return (
    <Page footer={<AeroButton text={translate(cta)} onPress={goOn} />}>
      <View style={styles.texts}>
        {texts.map((key) => (
          <Text key={key} text={translate(key, { babyName }).trim()} style={styles.text} />
        ))}
      </View>
      <View style={styles.frame}>
        <Image source={picture} resizeMode="contain" style={StyleSheet.absoluteFill} />
        <Fade />
      </View>
    </Page>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  texts: { gap: 16 },
  text: { ...text.regular['2xl'], color: colors.textLighter, textAlign: 'center' },
  frame: { flex: 1, minHeight: 260, width: '80%', alignSelf: 'center' },
})
