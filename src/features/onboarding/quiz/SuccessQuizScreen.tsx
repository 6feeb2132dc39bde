/*
 * Fills ResultPage with the words for a baby that is ready and lays confetti behind it. The button
 * goes on to the concerns during onboarding; from the summary it calls introduceNextSkill and then
 * opens the tabs.
 */
import PartyPopper from 'lucide-react-native/icons/party-popper'
import { Routes, useNavigation } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { Confetti } from '@/ui'
import { useAskedBaby } from '../asking/useAskedBaby'
import { useNextSkillIntro } from '../summary/useNextSkillIntro'
import { ResultPage } from './ResultPage'
import { useQuizMode } from './useQuizMode'

const WORDS = 'tastara.onboardingV3.successQuizScreen'

export function OnboardingV3SuccessQuizScreen() {
  const { fromSummary, returnTo } = useQuizMode().given
  const { babyName } = useAskedBaby()
  const { navigate } = useNavigation()
  const introduceNextSkill = useNextSkillIntro()
  useLanguage()

  const goOn = () => {
    if (!fromSummary) return navigate(Routes.onboardingV3Concerns)
    introduceNextSkill()
    // Uses the params of returnTo, the place handed along through the quiz, and falls back to the
    // home tab when there is none.
    navigate(Routes.tabs, returnTo?.params ?? { screen: Routes.home })
  }

  return (
    <ResultPage
      result="ready"
      icon={PartyPopper}
      title={translate(`${WORDS}.title`, { babyName })}
      texts={[
        translate(`${WORDS}.description`, { babyName }),
        translate(`${WORDS}.${fromSummary ? 'additionalSubtitleSummary' : 'additionalSubtitle'}`, { babyName }),
      ]}
      cta={translate(`${WORDS}.cta`)}
      onGoOn={goOn}
    >
      <Confetti />
    </ResultPage>
  )
}
