/*
 * Closes the flow for a further baby with a picture, a short text and one button. Nothing is
 * loaded or saved here; the press calls the function from `useNextSkillIntro` and then moves to
 * the tabs.
 */
import { StyleSheet, View } from 'react-native'
import { landOnTabs } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, FormPage, Image, imageRegistry, Text, useHeader } from '@/ui'
import { useNextSkillIntro } from '../summary/useNextSkillIntro'

/** The end for a further baby: back to a home that introduces what comes next. */
export function OnboardingEverythingIsReady() {
  // The hook has to run during render, so it hands back a function for the press to call later.
  const introduceNextSkill = useNextSkillIntro()
  useLanguage()
  useHeader({ titleTx: 'common.createBabyProfile', leftIcon: 'back' })
  // The introduction is requested before the move, so the request is already made when the tabs
  // are opened.
  const goOn = () => {
    introduceNextSkill()
    landOnTabs()
  }
  return (
    <FormPage
      contentStyle={styles.content}
      footer={<AeroButton text={translate('everythingIsReadyScreen.cta')} onPress={goOn} />}
    >
      <Image source={imageRegistry.onboardingEverythingIsReady} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" tx="everythingIsReadyScreen.title" style={styles.title} />
        <Text tx="everythingIsReadyScreen.subtitle" style={styles.subtitle} />
      </View>
    </FormPage>
  )
}

const { colors, text } = aeroTheme
/**
 * `flexGrow` lets the content fill the free height, without which `justifyContent` would have no
 * room to centre it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 32 },
  picture: { width: '100%', height: 200 },
  texts: { gap: 8 },
  title: { ...text.bold['3xl'], color: colors.brandPrimary, textAlign: 'center' },
  subtitle: { ...text.regular.lg, color: colors.textLighter, textAlign: 'center' },
})
