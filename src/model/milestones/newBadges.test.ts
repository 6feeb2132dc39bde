/*
 * Gives `newBadges` a record from before a log and one from after it, both built from plain
 * counts, and compares the badges together with their order.
 */
import { type Badge, cleaned, newBadges } from '.'

/**
 * The empty id is dropped by `cleaned`, so `foods` is exactly the count that the thresholds are
 * compared with.
 */
const record = (foods: number, types: string[], allergens: number) =>
  cleaned({
    foodsTriedIds: ['', ...Array.from({ length: foods }, (_, index) => `food ${index}`)],
    foodTypesTried: types,
    allergensTried: Array.from({ length: allergens }, (_, index) => `allergen ${index}`),
  })

const introduced = (...types: string[]) => types.map((type) => ({ kind: 'foodTypeIntroduced', type }) as Badge)

// A count must hit its threshold exactly: going from 9 foods to 11 skips the badge for 10. An oil
// after a herb adds nothing, as both belong to "spices".
it.each([
  [
    'the first fruit',
    [0, [], 0],
    [1, ['Fruit'], 0],
    [{ kind: 'foods', count: 1 }, { kind: 'foodTypes', count: 1 }, ...introduced('fruit')],
  ],
  ['two foods that jump over a threshold', [9, ['Fruit'], 0], [11, ['Fruit'], 0], []],
  ['the first herb', [2, ['Fruit'], 1], [3, ['Fruit', 'Herb/Spice'], 1], introduced('spices')],
  ['an oil after a herb', [3, ['Herb/Spice'], 1], [4, ['Herb/Spice', 'Oil'], 1], []],
  ['a type that nobody knows', [3, ['Fruit'], 1], [4, ['Fruit', 'Snack'], 1], []],
  ['the fifth allergen', [3, ['Fruit'], 4], [4, ['Fruit'], 5], [{ kind: 'allergens', count: 5 }]],
  ['an eleventh allergen', [3, ['Fruit'], 10], [4, ['Fruit'], 11], []],
  ['a food taken away', [11, ['Fruit'], 1], [10, ['Fruit'], 1], []],
] as const)('%s', (_, before, after, badges) => {
  const at = ([foods, types, allergens]: readonly [number, readonly string[], number]) =>
    record(foods, [...types], allergens)
  expect(newBadges(at(before), at(after))).toEqual(badges)
})
