/*
 * Fetches the baby's record afresh, decides from its quiz answers whether the baby is ready, and
 * replaces itself with the matching result screen. Food drawings take turns meanwhile. A failed
 * request shows FailedScreen with a retry instead, and the result is opened with ofResult, so it
 * knows where the parent came from.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { FailedScreen } from '@/common/FailedScreen'
import { Routes } from '@/core/navigation'
import { askNow, babiesApi, useAnswer } from '@/core/rest'
import { store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { shouldShowReadinessQuiz } from '@/model/babies'
import { aeroTheme, CentredPage, foodDrawings, Text, useTurns } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { useQuizMode } from './useQuizMode'

const drawings = [
  foodDrawings.carrot,
  foodDrawings.banana,
  foodDrawings.tomato,
  foodDrawings.strawberry,
  foodDrawings.beet,
]
const EACH = 120
/** A result that comes at once doesn't look like one. */
const AT_LEAST = 1500

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** Looks at the answers again after some of them were changed. The result takes this screen's place. */
export function OnboardingV3ReadinessQuizLoadingScreen() {
  const { given, ofResult } = useQuizMode()
  const { babyId, babyName } = useAskedBaby()
  const navigation = useNavigation()
  // Five drawings go round: a turn count of 7 gives 7 % 5 = 2, the tomato.
  const Drawing = drawings[useTurns(EACH) % drawings.length] ?? foodDrawings.carrot
  useScreenViewed(given.fromSummary ? undefined : 'readiness-quiz-loading')
  useLanguage()

  const askForAnswers = useCallback(async () => {
    // The wait comes before the request, so the two add up: a reply that takes 400 ms is there
    // after about 1900 ms.
    await wait(AT_LEAST)
    return store.dispatch(askNow(babiesApi.endpoints.getBaby, babyId)).unwrap()
  }, [babyId])
  const baby = useAnswer(askForAnswers)
  // As an effect event it reads the latest navigation and ofResult without making the effect below
  // run again when they change.
  const showResult = useEffectEvent((isNotReady: boolean) => {
    // A reply may come after the parent has moved on; without this check it would still open a
    // result.
    if (!navigation.isFocused()) return
    const result = isNotReady ? Routes.onboardingV3QuizNotReady : Routes.onboardingV3SuccessQuiz
    navigation.dispatch(StackActions.replace(result, ofResult))
  })
  useEffect(() => {
    // A quiz that should still be shown means a baby that isn't ready, so the value is passed on
    // as isNotReady.
    if (baby.state === 'known') showResult(shouldShowReadinessQuiz(baby.data.readinessquiz))
  }, [baby])

  if (baby.state === 'failed') return <FailedScreen onRetry={baby.retry} />
  return (
    <CentredPage Drawing={Drawing} circleColor={colors.infoTertiary} style={styles.page}>
      <Text
        accessibilityRole="alert"
        text={translate('tastara.readinessQuiz.loading.preparingResults', { babyName })}
        style={styles.text}
      />
    </CentredPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  text: { ...text.semibold.lg, color: colors.brandPrimary, textAlign: 'center' },
})
