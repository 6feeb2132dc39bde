/*
 * Asks for the baby's name, saves it on the baby's record and goes on to the birth date. The
 * button and the keyboard's return key start the same save, and the page is left only after it
 * succeeded.
 */
import { useState } from 'react'
import { saveAnswers } from '@/common/questionnaire/sendAnswers'
import { Routes, useNavigation } from '@/core/navigation'
import { useUpdateBabyMutation } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, AeroTextField, useBusy } from '@/ui'
import { useScreenViewed } from '../asking/reports'
import { tellNotSaved } from '../asking/tellNotSaved'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from '../questions/QuestionText'

export function OnboardingV3ProfileNameScreen() {
  const { babyId, babyName, isStillAsked } = useAskedBaby()
  const { navigate } = useNavigation()
  const [saveBaby] = useUpdateBabyMutation()
  // Starts empty, whatever name the baby already has. Until something is typed the button is
  // disabled and the return key does nothing.
  const [name, setName] = useState('')
  useScreenViewed('name')
  useLanguage()

  const [isSaving, goOn] = useBusy(async () => {
    if (!isStillAsked()) return
    try {
      await saveBaby({ id: babyId, name }).unwrap()
    } catch (error) {
      // Ends the run on this page with the typed name still in the field, ready for another try.
      return tellNotSaved(error)
    }
    // Names the page that comes next, not this one, so the stored position is already the birth
    // date question.
    await saveAnswers({ babyId, data: { currentScreen: Routes.onboardingV3ProfileBirthDate } })
    navigate(Routes.onboardingV3ProfileBirthDate)
  })

  return (
    <Page
      footer={
        <AeroButton
          text={translate('tastara.onboardingV3.profileName.cta')}
          disabled={!name}
          loading={isSaving}
          onPress={() => goOn()}
        />
      }
    >
      <QuestionText text="tastara.onboardingV3.profileName.title" babyName={babyName} />
      <AeroTextField
        variant="no-border"
        autoFocus
        autoCapitalize="words"
        autoCorrect={false}
        editable={!isSaving}
        placeholder={translate('tastara.onboardingV3.profileName.placeholder')}
        value={name}
        onChangeText={setName}
        returnKeyType="next"
        onSubmitEditing={() => name && goOn()}
      />
    </Page>
  )
}
