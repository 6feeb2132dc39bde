/*
 * Asks the feel-ready question, then opens the emotions page instead of the proposed route,
 * telling it whether the answer was `yes`.
 */
import { Routes, useNavigation } from '@/core/navigation'
import { OneAnswer } from './OneAnswer'
import { oneAnswerQuestions } from './oneAnswer'

export function OnboardingV3FeelReadyScreen() {
  const { navigate } = useNavigation()
  return (
    <OneAnswer
      question={oneAnswerQuestions.onboardingV3FeelReady}
      goOn={(_, answer) => navigate(Routes.onboardingV3Emotions, { isReadyToGo: answer === 'yes' })}
    />
  )
}
