/*
 * Adds the food "egg" of the type "Meat" to a baby's record with `withFood`, then checks which
 * counts `countsReached` reports, written as "kind count" and in a fixed order.
 */
import { freeOfAllBut } from '../allergens/freeOfAllBut'
import { countsReached, withFood } from './withFood'

const record = (foods: string[], types: string[], allergens: string[]) => ({
  foodsTriedIds: foods,
  foodTypesTried: types,
  allergensTried: allergens,
})

// Two allergens at once take the count from 4 to 6, past the threshold of 5, so that case reports
// nothing.
it.each([
  ['the first of everything', record([], [], []), freeOfAllBut('egg'), ['foods 1', 'foodTypes 1', 'allergens 1']],
  ['a food again', record(['egg'], ['Meat'], ['egg']), freeOfAllBut('egg'), []],
  [
    'two allergens past the fifth',
    record(['a'], ['Meat'], ['egg', 'soy', 'nut', 'fish']),
    freeOfAllBut('dairy', 'gluten'),
    [],
  ],
  ['an eleventh allergen', record(['a'], ['Meat'], [...'abcdefghij']), freeOfAllBut('egg'), []],
  ['a food of which nobody knows what it contains', record(['a'], ['Meat'], []), undefined, []],
])('%s', (_, before, allergens, reached) => {
  const after = withFood(before, { id: 'egg', categories: [{ name: 'Meat' }], attributes: { allergens } })
  expect(countsReached(before, after).map(({ kind, count }) => `${kind} ${count}`)).toEqual(reached)
})
