/*
 * Explains one readiness sign with a text and a picture, both picked by the route name. The button
 * opens the entry's `next` route; where there is none, it asks for the baby's record and opens the
 * success or the not-ready page by the quiz stored there. `useQuizMode` supplies the parameters
 * for both ways.
 */
import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Routes, useNavigation } from '@/core/navigation'
import { askNow, babiesApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { isReadinessQuizComplete } from '@/model/babies'
import { AeroButton, aeroTheme, ErrorHandler, Image, Text, useBusy } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { heading } from '../page/heading'
import { Page } from '../page/Page'
import { type QuizDetails, quizDetails } from './questions'
import { useQuizMode } from './useQuizMode'

/** Explains the sign that was just asked about. The last one leads to the result. */
export function QuizDetailsScreen() {
  // The cast holds only for routes that stand in `quizDetails`. On another route the lookup gives
  // undefined and taking it apart throws.
  const { screen, texts, picture, next }: QuizDetails = quizDetails[useRoute().name as keyof typeof quizDetails]
  const { given, ofResult } = useQuizMode()
  const { babyId, babyName, isStillAsked } = useAskedBaby()
  const { navigate } = useNavigation()
  useScreenViewed(screen)
  useLanguage()
  // `as const` keeps the exact pattern of the key, so the title and description keys built from it
  // can still be checked by type.
  const words = `tastara.onboardingV3.${texts}` as const

  const [isAsking, goOn] = useBusy(async () => {
    if (next) return navigate(next, given)
    if (!isStillAsked()) return
    try {
      // The result depends on the record that this request returns. A failure throws through
      // `unwrap`, shows the message below and leaves the parent on this page, where the button can
      // be pressed again.
      const { readinessquiz } = await store.dispatch(askNow(babiesApi.endpoints.getBaby, babyId)).unwrap()
      navigate(
        isReadinessQuizComplete(readinessquiz) ? Routes.onboardingV3SuccessQuiz : Routes.onboardingV3QuizNotReady,
        ofResult,
      )
    } catch (error) {
      ErrorHandler({ text1: translate('library.errorTitle'), text2: translate('error.noConnection'), error })
    }
  })

  return (
    <Page
      footer={
        <AeroButton
          text={translate('tastara.onboardingV3.headControlDetails.cta')}
          loading={isAsking}
          onPress={() => goOn()}
        />
      }
    >
      <View style={styles.texts}>
        <Text accessibilityRole="header" text={translate(`${words}.title`)} style={styles.title} />
        <Text text={translate(`${words}.description`, { babyName })} style={styles.description} />
      </View>
      <Image source={picture} style={styles.picture} />
    </Page>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  texts: { gap: 16 },
  title: heading,
  description: { ...text.regular.lg, color: colors.textLighter, textAlign: 'center' },
  picture: { width: '100%', aspectRatio: 1.4, borderRadius: 16 },
})
