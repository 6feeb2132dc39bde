/*
 * Holds two solids questions as one component that differs in its title and its two answers. The
 * first offers ONLY_BREASTFED or a step to the second; the second offers STARTED_SOLIDS or
 * TRIED_SEVERAL_FOODS. The button runs `goOn`, which either opens the second question, or stores
 * the answer, completes the first skill where that applies and then opens the dietary screen.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import {
  isPlainNo,
  useCompleteFirstSkillFromOnboardingMutation,
  useGetBabyQuery,
  useGetFlagsQuery,
  useUpdateBabyMutation,
} from '@/core/rest'
import { type TranslationKey, translate } from '@/i18n'
import {
  ONLY_BREASTFED,
  type SolidsAnswer,
  STARTED_SOLIDS,
  startedSolids,
  TRIED_SEVERAL_FOODS,
} from '@/model/babies/startedSolids'
import { AeroRadioGroup, CustomToast, useBusy } from '@/ui'
import { tellNotSaved } from '../asking/tellNotSaved'
import { AddedBabyPage, shownName } from './AddedBabyPage'

/** Leads to the next question instead of being saved. */
const ASK_MORE = 'go-to-question-2'

interface SolidsQuestionProps {
  question: TranslationKey
  no: SolidsAnswer
  /**
   * ASK_MORE is no SolidsAnswer, so `goOn` has to branch off before startedSolids() gets the
   * answer.
   */
  yes: SolidsAnswer | typeof ASK_MORE
}

export const OnboardingQuestionScreen = () => (
  <SolidsQuestion question="onboardingScreen.questionSolids.question" no={ONLY_BREASTFED} yes={ASK_MORE} />
)

export const OnboardingQuestionScreen2 = () => (
  <SolidsQuestion question="onboardingScreen.questionSolids.question2" no={STARTED_SOLIDS} yes={TRIED_SEVERAL_FOODS} />
)

/** How far an added baby is with solids. One that eats finger foods already begins with the allergens. */
function SolidsQuestion({ question, no, yes }: SolidsQuestionProps) {
  // Both screens read their params through the second question's route. `babyName` matters after
  // TRIED_SEVERAL_FOODS alone, which the first question doesn't offer.
  const { id = '', mode, babyName } = useParams(Routes.onboardingQuestion2)
  const { currentData: baby } = useGetBabyQuery(id)
  const { currentData: flags } = useGetFlagsQuery(id)
  const { navigate } = useNavigation()
  const [save] = useUpdateBabyMutation()
  const [completeFirstSkill] = useCompleteFirstSkillFromOnboardingMutation()
  const [answer, setAnswer] = useState<typeof no | typeof yes>()

  const [isSaving, goOn] = useBusy(async () => {
    if (!answer) return
    if (answer === ASK_MORE) return navigate(Routes.onboardingQuestion2, { id, mode, babyName: baby?.name ?? '' })
    try {
      await save({ id, onboarding: startedSolids(answer) }).unwrap()
      // Flags that are still loading are undefined and skip this step, so the parent goes straight
      // on.
      if (answer === TRIED_SEVERAL_FOODS && flags?.orvantaVersion === 'v3') {
        // Without unwrap() a refusal comes back as `error` instead of being thrown, so those that
        // isPlainNo() accepts can still lead on to the dietary screen. Others stop here with the
        // answer already stored, and the next press stores it again first.
        const { error } = await completeFirstSkill({ babyId: id })
        // It may be complete already.
        if (error && !isPlainNo(error)) return tellNotSaved(error)
        const message = translate('tastara.onboarding.firstSkillCompleted', { babyName: shownName(babyName) })
        if (!error) CustomToast.show({ message, visibilityTime: 4000 })
      }
    } catch (error) {
      return tellNotSaved(error)
    }
    navigate(Routes.onboardingDietary, { id, mode })
  })

  return (
    <AddedBabyPage
      question={question}
      babyId={id}
      cta="onboardingScreen.questionSolids.cta"
      hasAnswer={answer !== undefined}
      isSaving={isSaving}
      onNext={() => goOn()}
    >
      <AeroRadioGroup
        selected={answer}
        onSelect={setAnswer}
        options={[
          { value: no, label: translate('onboardingScreen.questionSolids.answer_no') },
          { value: yes, label: translate('onboardingScreen.questionSolids.answer_yes') },
        ]}
      />
    </AddedBabyPage>
  )
}
