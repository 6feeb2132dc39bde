import type { DoctorOrder } from '@/model/babies'
import { isOnboardingComplete } from './isOnboardingComplete'

const leftEarly = {
  medical_concerns: ['none' as const],
  current_screen: 'onboardingV3Cpr',
  doctor_order: ['pellam', 'drq', 'perrin'] satisfies DoctorOrder,
}

it.each([
  [undefined, false, false],
  [{ onboardingV2: { current_screen: 'onboardingV3Milk' }, onboarding: {}, allergensProgress: {} }, false, false],
  [{ onboardingV2: { medical_concerns: ['none'] } }, false, true],
  [{ onboardingV2: leftEarly }, false, false],
  [{ onboardingV2: leftEarly, allergens: ['none'] }, false, true],
  [{ onboardingV2: { ...leftEarly, current_screen: 'onboardingV3Eczema' } }, false, true],
  [{ onboarding: { startedSolids: ['yes'] } }, false, true],
  [{ allergensProgress: { egg: 'done' as const } }, false, true],
  [undefined, true, true],
])('with the answers %j and tracked foods %s is complete: %s', (baby, hasTrackedFoodsOrMeals, complete) => {
  expect(isOnboardingComplete(baby, { hasTrackedFoodsOrMeals })).toBe(complete)
})
