/*
 * Shows the disclaimer, fetched in the app's language and rendered from HTML, between the profile
 * questions and the feel-ready question. `useAnswer` gives the request as loading, failed or
 * known, and just the area below the title changes with it. The button in the footer doesn't
 * depend on that state, so the parent can go on while the text is loading or after it failed.
 */
import Info from 'lucide-react-native/icons/info'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { apiGetDisclaimerGlobal, removeContentfulNoteTags, renderHtmlString } from '@/content'
import { Routes, useNavigation } from '@/core/navigation'
import { useAnswer } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, Loading, RetryStrip } from '@/ui'
import { InfoBadge } from '../asking/InfoBadge'
import { useScreenViewed } from '../asking/reports'
import { Page } from '../page/Page'
import { QuestionText } from '../questions/QuestionText'

export function OnboardingV3DisclaimerScreen() {
  const { navigate } = useNavigation()
  const locale = useLanguage()
  // The request function changes only with the language, so a render for another reason hands
  // `useAnswer` the same one.
  const disclaimer = useAnswer(useCallback(() => apiGetDisclaimerGlobal({ locale }), [locale]))
  useScreenViewed('disclaimer')

  return (
    <Page
      footer={
        <AeroButton
          text={translate('tastara.onboardingV3.disclaimer.cta')}
          onPress={() => navigate(Routes.onboardingV3FeelReady)}
        />
      }
    >
      <InfoBadge icon={Info} size={72} />
      <QuestionText text="tastara.onboardingV3.disclaimer.title" babyName="" />
      {disclaimer.state === 'loading' && <Loading />}
      {disclaimer.state === 'failed' && (
        <RetryStrip text={translate('library.errorTitle')} onRetry={disclaimer.retry} />
      )}
      {disclaimer.state === 'known' && (
        <View style={styles.text}>
          {renderHtmlString({
            htmlString: removeContentfulNoteTags(disclaimer.data.data ?? ''),
            customTagStyles: { p: styles.paragraph },
          })}
        </View>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  text: { marginBottom: 16 },
  paragraph: { marginTop: 0, marginBottom: 8, fontSize: 12, lineHeight: 18 },
})
