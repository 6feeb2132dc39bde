/*
 * Help, privacy policy and, on iOS, a link to the website, stacked at the foot of the profile. A
 * press either opens an article inside the app by its id or hands an address from the settings to
 * openLink.
 */
import { View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { useLanguage } from '@/i18n'
import { openLink, platformName, settings } from '@/platform'
import { Text, tw } from '@/ui'

/** Articles of the content store. */
const HELP = '3CF1bo29pO3A2LkJ6hqpiA'
const PRIVACY_POLICY = '42NnVL8FWtSk6mZdQ2J6Xq'

const isIos = platformName === 'ios'

export const FooterLinks = () => {
  const isSpanish = useLanguage() === 'es'
  // The platform is asked before the language: Spanish on iOS still opens the FAQ address, Spanish
  // elsewhere opens the article, and other languages elsewhere open the help centre.
  const openHelp = () => {
    if (isIos) void openLink(settings.FAQ_URL)
    else if (isSpanish) navigate(Routes.article, { id: HELP })
    else void openLink(settings.HELP_CENTRE_URL)
  }
  return (
    <View>
      <Text tx="common.help" onPress={openHelp} style={link} />
      <Text tx="common.privacyPolicy" onPress={() => navigate(Routes.article, { id: PRIVACY_POLICY })} style={link} />
      {isIos && <Text tx="common.goToSite" onPress={() => void openLink(settings.WEB_ORIGIN)} style={link} />}
    </View>
  )
}

const link = tw('font-sofia-bold text-base text-white text-center py-3')
