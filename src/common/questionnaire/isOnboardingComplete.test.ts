/*
 * Checks that an answer about health, an entry in the older answers or allergen progress, or
 * tracked food completes it, while a saved screen or empty objects don't.
 */
import { isOnboardingComplete } from './isOnboardingComplete'

it.each([
  [undefined, false, false],
  [{ onboardingV2: { current_screen: 'onboardingV3Milk' }, onboarding: {}, allergensProgress: {} }, false, false],
  [{ onboardingV2: { medical_concerns: ['none'], current_screen: 'onboardingV3Cpr' } }, false, true],
  [{ onboarding: { startedSolids: ['yes'] } }, false, true],
  [{ allergensProgress: { egg: 'done' as const } }, false, true],
  [undefined, true, true],
])('with the answers %j and tracked foods %s is complete: %s', (baby, hasTrackedFoodsOrMeals, complete) => {
  expect(isOnboardingComplete(baby, { hasTrackedFoodsOrMeals })).toBe(complete)
})
