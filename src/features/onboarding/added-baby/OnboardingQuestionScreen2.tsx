/*
 * Stores how far a baby is with solids and, for one that has tried several foods under flag
 * version 'v3', also completes the first skill. The two requests run one after the other inside
 * `goOn`, and the move to the dietary screen comes last. If either fails, a message is shown and
 * the parent stays on the question.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { useCompleteFirstSkillFromOnboardingMutation, useGetFlagsQuery, useUpdateBabyMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { AeroRadioGroup, AeroToast, useAeroToast, useBusy } from '@/ui'
import { tellNotSaved } from '../asking/tellNotSaved'
import { AddedBabyPage, shownName } from './AddedBabyPage'
import { STARTED_SOLIDS, startedSolids, TRIED_SEVERAL_FOODS } from './answers'

/** A baby that eats finger foods already begins with the allergens. */
export function OnboardingQuestionScreen2() {
  const { id = '', mode, babyName } = useParams(Routes.onboardingQuestion2)
  const { currentData: flags } = useGetFlagsQuery(id)
  const { navigate } = useNavigation()
  const [save] = useUpdateBabyMutation()
  const [completeFirstSkill] = useCompleteFirstSkillFromOnboardingMutation()
  const [answer, setAnswer] = useState<typeof STARTED_SOLIDS | typeof TRIED_SEVERAL_FOODS>()
  const { toastState, showToast, hideToast } = useAeroToast()

  const [isSaving, goOn] = useBusy(async () => {
    if (!answer) return
    try {
      await save({ id, onboarding: startedSolids(answer) }).unwrap()
      // While the flags are still loading `flags` is undefined, so the skill is left out and the
      // parent goes on right after the save.
      if (answer === TRIED_SEVERAL_FOODS && flags?.orvantaVersion === 'v3') {
        // unwrap() turns a refused request into a throw, which ends in the catch below. The answer
        // is stored by then, so another press stores it again before the skill is tried once more.
        const { success } = await completeFirstSkill({ babyId: id }).unwrap()
        const words = translate('tastara.onboarding.firstSkillCompleted', { babyName: shownName(babyName) })
        if (success) showToast(words, 'success', 4000)
      }
    } catch (error) {
      return tellNotSaved(error)
    }
    navigate(Routes.onboardingDietary, { id, mode })
  })

  return (
    <AddedBabyPage
      question="onboardingScreen.questionSolids.question2"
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
          { value: STARTED_SOLIDS, label: translate('onboardingScreen.questionSolids.answer_no') },
          { value: TRIED_SEVERAL_FOODS, label: translate('onboardingScreen.questionSolids.answer_yes') },
        ]}
      />
      <AeroToast {...toastState} onHide={hideToast} bottomOffset={110} slideDirection="left" useAbsolutePosition />
    </AddedBabyPage>
  )
}
