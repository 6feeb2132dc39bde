/*
 * Greets a visitor and leads on to account creation or login, but only once a language is chosen.
 * Without one, an effect opens `LanguageModal`, and both buttons lead there too. With one,
 * `answer` reports the choice, asks for the tracking permission on iOS and then navigates.
 */
import { useEffect } from 'react'
import { Platform, Pressable, StyleSheet, View } from 'react-native'
import { Routes, useNavigation } from '@/core/navigation'
import { requestTrackingPermission, trackOnboardingScreenViewed, trackWelcomeOnboardingResponse } from '@/core/reports'
import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, growth, Image, imageRegistry, Screen, Text, tw } from '@/ui'
import { LogoStrip } from './LogoStrip'

export const WelcomeScreen = () => {
  const { navigate } = useNavigation()
  const hasLanguage = useAppSelector(selectedLanguageSelector) !== null
  // `translate` is a plain function and redraws nothing by itself; this hook ties the screen to
  // the current language.
  useLanguage()
  // The empty dependency list ties the report to mounting, so redraws don't count as further
  // views.
  useEffect(() => trackOnboardingScreenViewed('welcome'), [])
  // Closing the modal without a choice leaves `hasLanguage` as it was, which gives this effect no
  // reason to run again. That is why `answer` checks once more.
  useEffect(() => {
    if (!hasLanguage) navigate('LanguageModal')
  }, [hasLanguage, navigate])

  /** Nothing goes on before a language is chosen. */
  const answer = async (response: 'get_started' | 'login', next: typeof Routes.createAccount | typeof Routes.login) => {
    if (!hasLanguage) return navigate('LanguageModal')
    trackWelcomeOnboardingResponse(response)
    // Awaited, so the next screen doesn't open while the request is pending. Its result isn't
    // looked at: a refusal leads on just the same.
    if (Platform.OS === 'ios') await requestTrackingPermission()
    navigate(next)
  }

  return (
    <Screen safeAreaEdges={['bottom']}>
      <View style={styles.hero}>
        <Image source={imageRegistry.welcomeHomeNewPage} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={tw('px-5 items-center')}>
        <Text
          tx="welcomeScreen.slide_1.title"
          accessibilityRole="header"
          style={tw('w-full mt-5 font-sofia-bold text-xl text-primary text-center')}
        />
        <Text
          tx="welcomeScreen.slide_1.subtitle"
          maxFontSizeMultiplier={growth.label}
          style={tw('mt-5 font-sofia text-normal leading-6 text-gray-300 text-center')}
        />
      </View>
      <LogoStrip />
      <View style={styles.controls}>
        <AeroButton
          text={translate('common.getStartedV2')}
          onPress={() => answer('get_started', Routes.createAccount)}
          containerStyle={styles.start}
        />
        <Pressable accessibilityRole="link" onPress={() => answer('login', Routes.login)} style={styles.signIn}>
          <Text maxFontSizeMultiplier={growth.label} style={styles.line}>
            {translate('common.accountExists')} <Text tx="common.logIn" style={styles.link} />
          </Text>
        </Pressable>
      </View>
    </Screen>
  )
}

const { colors, text } = aeroTheme
/**
 * Spare height goes to `hero`, which starts from a basis of 160. At its full width of 455 the
 * picture would be 455 * 91 / 86, about 481, high, so it may shrink to fit.
 */
const styles = StyleSheet.create({
  hero: {
    flexGrow: 1,
    flexShrink: 0.5,
    flexBasis: 160,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 40,
    paddingHorizontal: 20,
  },
  picture: { flexShrink: 1, width: '100%', maxWidth: 455, aspectRatio: 86 / 91 },
  controls: { paddingHorizontal: 20, paddingBottom: 20 },
  start: { marginBottom: 20 },
  signIn: { minHeight: 44, justifyContent: 'center' },
  line: { ...text.regular.base, color: colors.brandPrimary, textAlign: 'center' },
  link: { ...text.bold.base, textDecorationLine: 'underline' },
})
