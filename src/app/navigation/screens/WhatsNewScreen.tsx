/*
 * Presents one novelty as a scrolling page under a modal's handle, with a single button that goes
 * back to wherever it was opened from. The words come from the translations, the product's name is
 * fixed, and the picture follows the language kept in the store.
 */
import { StyleSheet, View } from 'react-native'
import { goBack } from '@/core/navigation/navigate'
import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { colors, Image, imageRegistry, ModalHandle, Screen, Text, TwButton } from '@/ui'

export const WhatsNewScreen = () => {
  useLanguage()
  // Only "en" gets the first picture; each other language gets the Es one, so a third language
  // needs a case of its own.
  const language = useAppSelector(selectedLanguageSelector)
  return (
    <>
      <ModalHandle />
      <Screen variant="scroll">
        <View style={styles.band}>
          <Text variant="title2Emphasized" text={translate('common.whatsNew')} />
        </View>
        <View style={styles.panel}>
          <Text variant="title3Emphasized" text="Orvanta" />
          <Image
            source={language === 'en' ? imageRegistry.whatsNewOrvanta : imageRegistry.whatsNewOrvantaEs}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text variant="body" style={styles.centred} text={translate('whatsNew.orvanta')} />
          <View style={styles.button}>
            <TwButton variant="primary" width={180} onPress={goBack}>
              {translate('common.gotIt')}
            </TwButton>
          </View>
        </View>
      </Screen>
    </>
  )
}

/**
 * The picture's height follows from its width through the ratio: 342 wide gives about 154 high.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: colors.backgroundContrast, alignItems: 'center', paddingVertical: 20 },
  panel: { backgroundColor: colors.background, alignItems: 'center', gap: 20, padding: 24 },
  picture: { width: '100%', aspectRatio: 642 / 289 },
  button: { flexDirection: 'row' },
  centred: { textAlign: 'center' },
})
