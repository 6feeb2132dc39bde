/*
 * Greets in two languages and offers a button for each. A press hands the code to
 * `changeLanguage`, which loads the texts, stores the choice and closes this screen, even after an
 * error. Apart from that, the screen reports its first viewing and hides a switch for developer
 * mode behind taps on the logo.
 */
import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { shouldTrackFirstInstallLanguageEvents, trackOnboardingScreenViewed } from '@/core/reports/firstInstall'
import { selectedLanguageSelector, toggleDevMode, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n/translate'
import { colors, Logo, ModalHandle, Screen, spacing, Text, TwButton } from '@/ui'
import { changeLanguage } from './changeLanguage'

const TAPS_TO_DEV_MODE = 10

export const LanguageModal = () => {
  const dispatch = useAppDispatch()
  const language = useAppSelector(selectedLanguageSelector)
  // A ref, because counting needs no new drawing. The count lasts as long as the screen is mounted
  // and starts at 0 when it is opened again.
  const taps = useRef(0)

  // Runs on mounting and again whenever the stored language changes; the check on that language
  // decides whether anything is reported.
  useEffect(() => {
    if (shouldTrackFirstInstallLanguageEvents(language)) trackOnboardingScreenViewed('language')
  }, [language])

  const countTap = () => {
    // Compares the count before this tap is added: the first ten taps find 0 to 9, and the
    // eleventh finds 10 and toggles. The count isn't set back, so each further tap toggles once
    // more.
    if (taps.current >= TAPS_TO_DEV_MODE) dispatch(toggleDevMode())
    taps.current += 1
  }

  return (
    <Screen
      variant="scroll"
      backgroundColor={colors.backgroundPrimary}
      statusBarStyle="light"
      contentContainerStyle={styles.fill}
    >
      <ModalHandle style={styles.handle} />
      <View style={styles.body}>
        <Pressable tabIndex={-1} testID="logo" onPress={countTap} style={styles.tile}>
          <Logo size={84} />
        </Pressable>
        <View>
          <Text variant="title3Emphasized" tx="languageModal.welcomeTo" style={styles.greeting} />
          <Text variant="title3Emphasized" tx="languageModal.bienvenido" style={styles.greeting} />
        </View>
        <View style={styles.choices}>
          <View style={styles.choice}>
            <TwButton variant="light" onPress={() => changeLanguage('en')}>
              {translate('languageModal.english')}
            </TwButton>
          </View>
          <View style={styles.choice}>
            <TwButton variant="white" onPress={() => changeLanguage('es')}>
              {translate('languageModal.spanish')}
            </TwButton>
          </View>
        </View>
      </View>
    </Screen>
  )
}

/**
 * `fill` and `body` both grow, which centres the content on a tall screen and still lets it scroll
 * on a short one. The two choices share the row equally through `flex: 1`.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  handle: { backgroundColor: 'transparent' },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.extraLarge,
    padding: spacing.large,
  },
  tile: {
    width: 108,
    height: 108,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  greeting: { color: '#FFFFFF', textAlign: 'center' },
  choices: { flexDirection: 'row', gap: spacing.medium, alignSelf: 'stretch' },
  choice: { flex: 1, flexDirection: 'row' },
})
