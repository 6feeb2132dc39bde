/*
 * Walks through the questionnaire's order with tables: the screen that follows, the question at
 * which it resumes, and the order of doctors drawn from the concerns. Route names stand in the
 * tables without their common prefix, which the test bodies put in front.
 */
import type { Concern, DoctorOrder } from '@/model/babies'
import { getDoctorOrderFromConcerns, getNextScreen, getResumeScreen } from './flow'

const perrinLast: DoctorOrder = ['pellam', 'drq', 'perrin']
const perrinFirst: DoctorOrder = ['perrin', 'pellam', 'drq']

// The rows cover steps within a part, the change from one part to the next, and the end. A null
// order means the usual one, and HeadControlQuestion, which is in no part, leads to the summary.
it.each<[string, DoctorOrder | null, string]>([
  ['ProfileGender', null, 'ProfileName'],
  ['StartedSolids', null, 'Concerns'],
  ['Concerns', null, 'MeetDrQ'],
  ['Concerns', perrinFirst, 'MeetPerrin'],
  ['Milk', perrinLast, 'MilkType'],
  ['PellamAdvice', perrinLast, 'MeetDrQ'],
  ['DrQAdvice', perrinLast, 'MeetPerrin'],
  ['DietaryRestrictions', perrinLast, 'Summary'],
  ['HeadControlQuestion', null, 'Summary'],
  ['Summary', null, 'Summary'],
])('after %s with the order %j comes %s', (route, order, next) => {
  expect(getNextScreen(`onboardingV3${route}`, order)).toBe(`onboardingV3${next}`)
})

// Screens that ask nothing are skipped, even across sections: DrQAdvice passes MeetPerrin and
// stops at Milk, or at the summary when drq comes last.
it.each<[string, DoctorOrder | null, string]>([
  ['Disclaimer', null, 'FeelReady'],
  ['Emotions', null, 'DoctorAdvice'],
  ['Eczema', null, 'Eczema'],
  ['DrQAdvice', null, 'Milk'],
  ['DrQAdvice', perrinFirst, 'Summary'],
  ['HeadControlQuestion', null, 'HeadControlQuestion'],
])('left at %s with the order %j it goes on at %s', (route, order, resumed) => {
  expect(getResumeScreen(`onboardingV3${route}`, order)).toBe(`onboardingV3${resumed}`)
})

it('goes on nowhere when it was never begun', () => expect(getResumeScreen('')).toBeUndefined())

// Rows with several concerns show which one wins.
it.each<[Concern[], DoctorOrder]>([
  [['preventing_choking'], ['pellam', 'perrin', 'drq']],
  [['picky_eating_guidance'], ['pellam', 'perrin', 'drq']],
  [
    ['nutrition', 'preventing_choking', 'introducing_food_allergens'],
    ['pellam', 'drq', 'perrin'],
  ],
  [['introducing_food_allergens'], ['drq', 'perrin', 'pellam']],
  [
    ['introducing_food_allergens', 'meal_planning_cooking'],
    ['perrin', 'drq', 'pellam'],
  ],
  [
    ['preventing_choking', 'nutrition'],
    ['perrin', 'drq', 'pellam'],
  ],
  [[], ['drq', 'perrin', 'pellam']],
])('who worries about %j meets %j', (concerns, order) => {
  expect(getDoctorOrderFromConcerns(concerns)).toEqual(order)
})
