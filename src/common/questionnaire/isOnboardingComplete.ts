import type { BabyRecord } from '@/model/babies'
import { isBeforeAllergies } from './flow'

type Answers = Pick<BabyRecord, 'onboardingV2' | 'onboarding' | 'allergens' | 'allergensProgress'>

const hasEntries = (answers?: object): boolean => Object.keys(answers ?? {}).length > 0

/** The baby's health is asked about last, except by some whose worries put it before the allergies. */
const isAnswered = ({ onboardingV2, allergens }: Answers): boolean =>
  Boolean(onboardingV2?.medical_concerns) &&
  (hasEntries(allergens) || !isBeforeAllergies(onboardingV2?.current_screen, onboardingV2?.doctor_order))

/** Whether a baby needs no questionnaire any more: it has been answered once, or the baby has long been eating. */
export const isOnboardingComplete = (
  baby: Answers | undefined,
  { hasTrackedFoodsOrMeals }: { hasTrackedFoodsOrMeals: boolean },
): boolean =>
  Boolean(baby && isAnswered(baby)) ||
  hasEntries(baby?.onboarding) ||
  hasEntries(baby?.allergensProgress) ||
  hasTrackedFoodsOrMeals
