/*
 * Asks for the baby's gender through `OneAnswer` and adds a subtitle, a footnote and two reports
 * of its own. `OneAnswer` saves the answer and hands back the route to open, so this page only has
 * to navigate there.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { saveAnswers } from '@/common/questionnaire/sendAnswers'
import { Routes, useNavigation } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { aeroTheme, Text } from '@/ui'
import { OneAnswer } from '../questions/OneAnswer'
import { oneAnswerQuestions } from '../questions/oneAnswer'

/** The first question: from here on the baby's record says that the questionnaire has begun. */
export function OnboardingV3ProfileGenderScreen() {
  const babyId = useAppSelector(selectActiveBabyId)
  const { navigate } = useNavigation()
  // Runs on opening and again if the active baby changes. Nothing waits for the save, so the
  // question can be answered meanwhile.
  useEffect(() => {
    if (babyId) void saveAnswers({ babyId, data: { currentScreen: Routes.onboardingV3ProfileGender } })
  }, [babyId])

  return (
    <OneAnswer
      question={oneAnswerQuestions.onboardingV3ProfileGender}
      subtitle={<Text tx="tastara.onboardingV3.profileGender.description" style={styles.subtitle} />}
      footnote={
        <View style={styles.foot}>
          <Text tx="tastara.onboardingV3.profileGender.info1" style={[styles.note, styles.strong]} />
          <Text tx="tastara.onboardingV3.profileGender.info2" style={styles.note} />
        </View>
      }
      onChosen={(gender) => {
        // Sent before the answer is saved, besides the response that `OneAnswer` reports.
        trackPostHog(POSTHOG_EVENTS.babyGenderSet, { gender })
        logCustomEvent(BRAZE_EVENTS.BabyGenderSet, { gender })
      }}
      goOn={(next) => navigate(next)}
    />
  )
}

const { colors, text } = aeroTheme
/**
 * The page keeps its children 32 apart, so the subtitle's margin of -20 leaves 12 below the
 * question. The automatic margin takes up the free height and pushes the footnote to the bottom.
 */
const styles = StyleSheet.create({
  subtitle: { ...text.regular.lg, marginTop: -20, color: colors.textLighter, textAlign: 'center' },
  foot: { marginTop: 'auto' },
  note: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  strong: { ...text.semibold.base, color: colors.brandPrimary },
})
