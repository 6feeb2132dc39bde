/*
 * Turns the baby's age and the way the quiz was opened into the words and next step of a negative
 * result; ResultPage lays them out and reports them. Age chooses between waiting and seeing a
 * doctor, while fromSummary chooses the gentler description's variant and whether the button leads
 * home or on to the concerns.
 */
import { differenceInDays } from 'date-fns/differenceInDays'
import Clock from 'lucide-react-native/icons/clock'
import { Routes, useNavigation } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { readBirthDate } from '@/model/babies'
import { useAskedBaby } from '../asking/useAskedBaby'
import { ResultPage } from './ResultPage'
import { useQuizMode } from './useQuizMode'

const WORDS = 'tastara.onboardingV3.quizNotReady'

/** About six and a half months. From then on a baby that isn't ready should see its doctor. */
const OLD_ENOUGH = 198

export function OnboardingV3QuizNotReadyScreen() {
  const { fromSummary } = useQuizMode().given
  const { baby } = useAskedBaby()
  const { navigate } = useNavigation()
  useLanguage()

  const born = readBirthDate(baby?.dob)
  // An unreadable or absent birth date counts as young. At 197 full days the words are still
  // 'giveItTime'; at 198 they become 'talkToYourDoctor'.
  const isYoung = !born || differenceInDays(new Date(), born) < OLD_ENOUGH
  const text = isYoung ? (fromSummary ? 'giveItTimeSummary' : 'giveItTime') : 'talkToYourDoctor'
  return (
    <ResultPage
      result="not-ready"
      icon={Clock}
      title={translate(`${WORDS}.${isYoung ? 'giveItTime' : 'talkToYourDoctor'}`)}
      texts={[translate(`${WORDS}.${text}Description`, { babyName: baby?.name || 'Baby' })]}
      cta={translate(`${WORDS}.${isYoung ? 'giveItTimeCta' : 'talkToYourDoctorCta'}`)}
      onGoOn={() => (fromSummary ? navigate(Routes.home) : navigate(Routes.onboardingV3Concerns))}
    />
  )
}
