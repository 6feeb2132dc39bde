import { Routes, useParams } from '@/core/navigation'

/** Why the quiz is open. All its screens are opened with the same. */
export function useQuizMode() {
  const given = useParams(Routes.onboardingV3HeadControlQuestion)
  const { fromSummary = false, takeQuizAgain = false, returnTo } = given
  return {
    /** Handed on from screen to screen. */
    given,
    /** One answer is to be changed; the others stay. */
    isEdit: fromSummary && !takeQuizAgain,
    /** What a result is opened with. */
    ofResult: { fromSummary: fromSummary || takeQuizAgain, returnTo },
  }
}
