import type { BabyRecord } from '@/model/babies'

type Answers = Pick<BabyRecord, 'onboardingV2' | 'onboarding' | 'allergensProgress'>

const hasEntries = (answers?: object): boolean => Object.keys(answers ?? {}).length > 0

/** Whether a baby needs no questionnaire any more: an answer about its health ends it, and so does having eaten for long. */
export const isOnboardingComplete = (
  baby: Answers | undefined,
  { hasTrackedFoodsOrMeals }: { hasTrackedFoodsOrMeals: boolean },
): boolean =>
  Boolean(baby?.onboardingV2?.medical_concerns) ||
  hasEntries(baby?.onboarding) ||
  hasEntries(baby?.allergensProgress) ||
  hasTrackedFoodsOrMeals
