/*
 * Asks for an added baby's diets, saves them and goes on to the success screen. The choice lives
 * in this screen until the button is pressed; `useBusy` runs the saving and supplies the flag that
 * shows it on the button.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useUpdateBabyMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { ALL_DIETS } from '@/model/diets'
import { AeroCheckboxGroup, useBusy } from '@/ui'
import { chosenAfter } from '../asking/chosenAfter'
import { tellNotSaved } from '../asking/tellNotSaved'
import { AddedBabyPage } from './AddedBabyPage'

/**
 * Derived from the list, so a diet added there becomes a valid choice here.
 */
type Diet = (typeof ALL_DIETS)[number]

export function OnboardingDietaryScreen() {
  const { id = '', mode } = useParams(Routes.onboardingDietary)
  const { navigate } = useNavigation()
  const [save] = useUpdateBabyMutation()
  // Starts empty, which keeps the button disabled until something is chosen.
  const [diets, setDiets] = useState<readonly Diet[]>([])

  const [isSaving, goOn] = useBusy(async () => {
    try {
      // Copied because the state is a readonly array. `unwrap` turns a refusal into an exception.
      await save({ id, dietary: [...diets] }).unwrap()
    } catch (error) {
      // Returning here keeps a refused choice from being tracked and the parent on this question,
      // with the selection intact.
      return tellNotSaved(error)
    }
    trackPostHog(POSTHOG_EVENTS.dietaryRestrictionsSet, { restrictions: diets })
    navigate(Routes.onboardingSuccess, { mode })
  })

  return (
    <AddedBabyPage
      question="onboardingScreen.questionDietary.question"
      babyId={id}
      cta="onboardingScreen.questionDietary.cta"
      hasAnswer={diets.length > 0}
      isSaving={isSaving}
      onNext={() => goOn()}
    >
      <AeroCheckboxGroup
        selected={diets}
        onSelect={(proposed) => setDiets((current) => chosenAfter(current, proposed, 'none'))}
        options={ALL_DIETS.map((diet) => ({ value: diet, label: translate(`dietary.${diet}`) }))}
      />
    </AddedBabyPage>
  )
}
