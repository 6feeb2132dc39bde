import type { BabyRecord } from './record'

type Answers = Pick<BabyRecord, 'onboardingV2' | 'onboarding' | 'allergensProgress'>

const hasEntries = (answers?: object): boolean => Object.keys(answers ?? {}).length > 0

/** Whether a baby needs no questionnaire any more: it has been answered once, or the baby has long been eating. */
export const isOnboardingComplete = (
  baby: Answers | undefined,
  { hasTrackedFoodsOrMeals }: { hasTrackedFoodsOrMeals: boolean },
): boolean =>
  Boolean(baby?.onboardingV2?.medical_concerns) ||
  hasEntries(baby?.onboarding) ||
  hasEntries(baby?.allergensProgress) ||
  hasTrackedFoodsOrMeals
