/*
 * Checks the two merges on plain objects, without a store: answers into a baby's record, and
 * answered allergies into its allergen statuses.
 */
import { withAllergies, withAnswers } from './answered'

const baby = { id: 'mia', name: 'Mia', dob: '', icon: '', colour: '' }

// Each row holds the allergies on record, the answer and the result; 'none' survives only where no
// allergy is named on either side.
it.each([
  [undefined, ['Egg'], ['Egg']],
  [['none'], ['Egg'], ['Egg']],
  [['Fish'], ['none'], ['Fish']],
  [['Fish'], ['Egg', 'Fish'], ['Fish', 'Egg']],
  [[], ['none'], ['none']],
  [['Fish'], undefined, ['Fish']],
])('of a baby with the allergies %j an answer of %j makes %j', (allergens, answered, known) => {
  expect(withAnswers({ ...baby, allergens }, { allergens: answered }).allergens).toEqual(known)
})

it('takes the questionnaire for answered, and an answered allergy for one', () => {
  const before = { ...baby, onboardingV2: { milk: 'formula' } }
  expect(withAnswers(before, { medicalConcerns: ['none'], cpr: 'no' }).onboardingV2).toEqual({
    milk: 'formula',
    medical_concerns: ['none'],
  })
  const statuses = [
    { name: 'egg', status: 'not-started' },
    { name: 'fish', status: 'done' },
  ]
  // 'Egg' finds 'egg' because both names go through toAllergenId; fish keeps its status.
  expect(withAllergies(statuses, { allergens: ['Egg'] })).toEqual([{ name: 'egg', status: 'allergic' }, statuses[1]])
})
