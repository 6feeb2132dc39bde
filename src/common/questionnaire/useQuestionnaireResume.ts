import { useEffect } from 'react'
import { navigate, type RouteId, Routes, STACKS } from '@/core/navigation'
import { untilAnswered } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import type { BabyRecord } from '@/model/babies'
import { getResumeScreen } from './flow'
import { babyWithOpenQuestions } from './openQuestions'
import { setDoctorOrder } from './slice'

type Question = (typeof STACKS.auth)[number]

/** The stored route opens questions only, whatever it says. */
const isQuestion = (route?: RouteId): route is Question =>
  route?.startsWith('onboardingV3') && STACKS.auth.some((known) => known === route)

function resume(baby: BabyRecord | undefined) {
  if (!baby?.onboardingV2 || selectActiveBabyId(store.getState()) !== baby.id) return
  const { current_screen, doctor_order = null } = baby.onboardingV2
  const route = getResumeScreen(current_screen, doctor_order)
  if (!isQuestion(route)) return
  store.dispatch(setDoctorOrder(doctor_order))
  // Only an answer about the baby's health ends the questionnaire: the summary alone would lead back here.
  navigate(Routes.auth, {
    screen: route === Routes.onboardingV3Summary ? Routes.onboardingV3MedicalConcerns : route,
  })
}

/** For the home: a questionnaire that was left goes on where it stopped. */
export function useQuestionnaireResume(): void {
  const babyId = useAppSelector(selectActiveBabyId)
  useEffect(() => (babyId ? untilAnswered(() => babyWithOpenQuestions(babyId), resume) : undefined), [babyId])
}
