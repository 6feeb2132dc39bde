import type { DoctorKey } from './questionnaire'

/** How far an allergen has been introduced to a baby. */
type AllergenProgress = 'done' | 'reported' | 'in-progress' | 'not-started'

/** The questionnaire's answers under the service's names; only these three are read again. */
export type OnboardingAnswers = {
  [answer: string]: unknown
  medical_concerns?: string[]
  current_screen?: string
  doctor_order?: DoctorKey[]
}

export type ReadinessQuizAnswers = {
  head_and_neck_control?: 'yes' | 'no'
  sitting_ability?: 'yes' | 'sort_of' | 'no'
  reaching_and_grabbing?: 'yes' | 'no'
  interest_in_food?: 'yes' | 'no'
}

export type BabyRecord = {
  id: string
  /** Name and birth date are empty until a parent has given them. */
  name: string
  dob: string
  icon: string
  colour: string
  onboarding?: Record<string, unknown>
  allergens?: string[]
  dietary?: string[]
  /** By the allergen's name in lower case. */
  allergensProgress?: Record<string, AllergenProgress>
  retryAllergensAvailable?: string[]
  onboardingV2?: OnboardingAnswers
  readinessquiz?: ReadinessQuizAnswers
}
