/*
 * Asks a first question about solids and either stores the plain answer or leads on to a second
 * question. AddedBabyPage shows the question and the button, the radio group sets `answer`, and
 * the button runs `goOn`. A stored answer leads to the dietary screen, while a failed save leaves
 * the parent here with the choice kept.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { useGetBabyQuery, useUpdateBabyMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { AeroRadioGroup, useBusy } from '@/ui'
import { tellNotSaved } from '../asking/tellNotSaved'
import { AddedBabyPage } from './AddedBabyPage'
import { ONLY_BREASTFED, startedSolids } from './answers'

/** Leads to the next question instead of being saved. */
const ASK_MORE = 'go-to-question-2'

export function OnboardingQuestionScreen() {
  const { id = '', mode } = useParams(Routes.onboardingQuestion)
  const { currentData: baby } = useGetBabyQuery(id)
  const { navigate } = useNavigation()
  const [save] = useUpdateBabyMutation()
  const [answer, setAnswer] = useState<typeof ONLY_BREASTFED | typeof ASK_MORE>()

  const [isSaving, goOn] = useBusy(async () => {
    // Nothing is stored on this branch. While the baby is still loading, its name goes along as
    // ''.
    if (answer === ASK_MORE) return navigate(Routes.onboardingQuestion2, { id, mode, babyName: baby?.name ?? '' })
    try {
      await save({ id, onboarding: startedSolids(ONLY_BREASTFED) }).unwrap()
    } catch (error) {
      // Returning here skips the navigation below, so a refused save never opens the dietary
      // screen.
      return tellNotSaved(error)
    }
    navigate(Routes.onboardingDietary, { id, mode })
  })

  return (
    <AddedBabyPage
      question="onboardingScreen.questionSolids.question"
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
          { value: ONLY_BREASTFED, label: translate('onboardingScreen.questionSolids.answer_no') },
          { value: ASK_MORE, label: translate('onboardingScreen.questionSolids.answer_yes') },
        ]}
      />
    </AddedBabyPage>
  )
}
