import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { navigate, type ParamsOf, Routes, STACKS } from '@/core/navigation'
import { untilAnswered } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import type { BabyRecord } from '@/model/babies'
import { getResumeScreen } from './flow'
import { babyWithOpenQuestions } from './openQuestions'
import { setDoctorOrder } from './slice'

function resume(baby: BabyRecord | undefined) {
  if (!baby?.onboardingV2 || selectActiveBabyId(store.getState()) !== baby.id) return
  const { current_screen, doctor_order = null } = baby.onboardingV2
  const route = getResumeScreen(current_screen, doctor_order)
  const question = STACKS.auth.find((known) => known === route && known.startsWith('onboardingV3'))
  if (!question) return
  store.dispatch(setDoctorOrder(doctor_order))
  // Only an answer about the baby's health ends the questionnaire: the summary alone would lead back here.
  const screen = question === Routes.onboardingV3Summary ? Routes.onboardingV3MedicalConcerns : question
  // Questions need nothing to open with.
  navigate(Routes.auth, { screen } as ParamsOf<'auth'>)
}

/** For the home: a questionnaire that was left goes on where it stopped, once nothing else is in front. */
export function useQuestionnaireResume(): void {
  const babyId = useAppSelector(selectActiveBabyId)
  const isInFront = useIsFocused()
  const lookedAt = useRef<string>(undefined)
  useEffect(() => {
    if (!babyId || !isInFront || lookedAt.current === babyId) return
    return untilAnswered(
      () => babyWithOpenQuestions(babyId),
      (baby) => {
        lookedAt.current = babyId
        resume(baby)
      },
    )
  }, [babyId, isInFront])
}
