/** @jest-environment node */
import { BrokenFilter } from '../search/expression'
import type { FoodDocument } from './documents'
import { parseFilter } from './filter'

/**
 * Only the fields that the filters below ask for are given. Some foods lack allergenFree or
 * relatedRecipesCount on purpose of the cases, and "Snack, dry" holds a comma that would split a
 * list.
 */
const foods = [
  {
    id: 'fig',
    foodType: ['Fruit'],
    eaterExperience: '6 months',
    nutritionRating: 2,
    ironRich: false,
    allergenFree: ['egg', 'soy'],
  },
  {
    id: 'basil',
    foodType: ['Herb/Spice'],
    eaterExperience: '9 months',
    nutritionRating: 5,
    ironRich: true,
    relatedRecipesCount: 3,
  },
  {
    id: 'nuts',
    foodType: ['Nuts and seeds', 'Snack, dry'],
    eaterExperience: '3 years',
    nutritionRating: 4,
    ironRich: true,
    allergenFree: ['egg'],
  },
] as FoodDocument[]

const matching = (filter: string) =>
  foods
    .filter(parseFilter(filter))
    .map(({ id }) => id)
    .join(' ')

// The third case shows that && binds tighter than ||: grouped from the left, it would find basil
// alone. "Nuts" finds nothing because a value must match a whole entry, though its case does not
// matter.
test.each([
  ['eaterExperience:6 months || eaterExperience: 9 months', 'fig basil'],
  ['(eaterExperience:6 months || eaterExperience:3 years) && (nutritionRating: 4 || nutritionRating: 5)', 'nuts'],
  ['eaterExperience:6 months || ironRich:true && nutritionRating:5', 'fig basil'],
  ['foodType: [fruit,Nuts and seeds]', 'fig nuts'],
  ['foodType: `Herb/Spice`', 'basil'],
  ['foodType:[`snack, dry`]', 'nuts'],
  ['foodType: Nuts', ''],
  ['allergenFree:egg && allergenFree:soy', 'fig'],
  ['ironRich:false', 'fig'],
  ['relatedRecipesCount:>0', 'basil'],
])('%s finds "%s"', (filter, ids) => {
  expect(matching(filter)).toBe(ids)
})

test.each(['colour:red', '(ironRich:true', 'ironRich:true &&', '&& ironRich:true', 'ironRich:true)', 'ironRich'])(
  'refuses %s',
  (filter) => {
    // The refusal comes while parsing, before any food is tested.
    expect(() => parseFilter(filter)).toThrow(BrokenFilter)
  },
)
