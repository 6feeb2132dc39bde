/*
 * Follows the answers through the three steps of the allergen check: those of the first step
 * become the options of the later two, "none of them" and the allergens exclude each other, and
 * ticks without a row stop counting.
 */
import { answersOf, chosenIn, optionsOf, withChoice } from './allergenCheck'

const profile = answersOf(['Egg', 'Tree nut- pecan', 'Tree nut - pecan'])

it('offers the allergens that have a series, in their order, and asks further about the chosen ones', () => {
  expect(optionsOf(1, profile, ['Tree nut - pecan', 'Brazil nut', 'Egg', 'Dairy'])).toEqual([
    'none',
    'dairy',
    'egg',
    'tree nut - pecan',
  ])
  const allSeries = [...optionsOf(1, profile, undefined), 'Seafood - shellfish']
  // Without series there are 13 options, "none" and every id of `ORDER` but shellfish, which shows
  // only when a series brings it.
  expect(allSeries).toHaveLength(14)
  expect(optionsOf(1, profile, allSeries)).toEqual([...optionsOf(1, profile, undefined), 'seafood - shellfish'])
  expect(optionsOf(2, profile, undefined)).toEqual(['no-reactions', 'egg', 'tree nut - pecan'])
})

it.each([
  ['none clears the others', 1, ['egg', 'soy'], ['egg', 'soy', 'none'], ['none']],
  ['another clears none', 3, ['didnt-try-three-times'], ['didnt-try-three-times', 'egg'], ['egg']],
  ['none is taken back', 2, ['no-reactions'], [], []],
  ['no reactions and an allergen exclude each other', 2, ['egg'], ['egg', 'no-reactions'], ['no-reactions']],
] as const)('%s', (_, step, before, values, after) => {
  // The earlier ticks matter: a "none" that is new clears the rest, while one that was there
  // already gives way.
  const answers = { ...profile, [step]: before }
  expect(withChoice(step, answers, values)[step]).toEqual(after)
})

it('forgets a tick whose row has gone', () => {
  const answers = withChoice(3, profile, ['egg', 'tree nut - pecan'])
  // The pecan is still stored under step 3, but step 1 no longer holds it, so `chosenIn` leaves it
  // out.
  expect(chosenIn(3, withChoice(1, answers, ['egg']))).toEqual(['egg'])
})
