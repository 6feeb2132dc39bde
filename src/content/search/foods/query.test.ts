/*
 * Pins down what buildFoodSearchParams makes of the form's values: the filter text to the letter,
 * the sort and the page length. A changed blank or order of ages fails here.
 */
import { buildFoodSearchParams, type FoodSearchFilters } from './query'

/**
 * Written out instead of built with the code under test, so that a slip there can't hide. Both
 * 'all' and '4 years' lead to it, as neither has an entry of its own.
 */
const ALL =
  'eaterExperience:6 months || eaterExperience:9 months || eaterExperience:12 months || eaterExperience:18 months || eaterExperience:24 months || eaterExperience:3 years || eaterExperience:4 years'

// An `||` part gets brackets only beside another part: age '9 months' alone would have none, but
// with rating 4 both are wrapped. The tried filter leaves no text.
test.each<[FoodSearchFilters, string]>([
  [{}, ''],
  [{ tried: 'false', food_type: [], ex_allergens: [], age: null, rating: null }, ''],
  [{ age: 'all' }, ALL],
  [{ age: '4 years' }, ALL],
  [{ age: '12 months' }, 'eaterExperience:12 months || eaterExperience:9 months || eaterExperience:6 months'],
  [
    { age: '18 months' },
    'eaterExperience:6 months || eaterExperience:9 months || eaterExperience:12 months || eaterExperience: 18 months',
  ],
  [
    { rating: 1 },
    'nutritionRating:1 || nutritionRating: 2 || nutritionRating: 3 || nutritionRating: 4 || nutritionRating: 5',
  ],
  [
    { age: '9 months', rating: 4 },
    '(eaterExperience:6 months || eaterExperience:9 months) && (nutritionRating: 4 || nutritionRating: 5)',
  ],
  [{ age: '6 months', food_type: ['Fruit'] }, 'eaterExperience:6 months && foodType: Fruit'],
  [{ food_type: ['Fruit', 'Herb/Spice'] }, 'foodType: [Fruit,Herb/Spice]'],
  [{ food_type: ['Snacks, dry', "Baby's own (soft)"] }, "foodType: [`Snacks, dry`,`Baby's own (soft)`]"],
  [{ ex_allergens: ['egg'] }, 'allergenFree: egg'],
  [
    { ex_allergens: ['egg', 'soy'], poopFriendly: true, ironRich: true },
    'allergenFree:egg && allergenFree:soy && poopFriendly:true && ironRich:true',
  ],
])('%j is asked for as "%s"', (query, filter) => {
  expect(buildFoodSearchParams(query).filter_by).toBe(filter)
})

test('sorts by the match first, and asks for long pages when the device sorts out tried foods', () => {
  // toMatchObject checks just the named fields, so filter_by is left to the table above.
  expect(buildFoodSearchParams()).toMatchObject({ per_page: 20, sort_by: '_text_match:desc,rank:desc' })
  expect(buildFoodSearchParams({ tried: 'true', orderKey: 'az' })).toMatchObject({
    per_page: 250,
    sort_by: '_text_match:desc,title:asc',
  })
})
