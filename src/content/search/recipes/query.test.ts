/*
 * Checks recipe queries on their whole way: filters become text, the text is read back, and the
 * result becomes a filter expression. Going through all three steps shows that commas, quotes and
 * percent signs survive. Broken text must give nothing and be reported.
 */
import { i18n } from '@/i18n'
import { crashReporting } from '@/platform/reporting'
import { buildRecipeAlgoliaQuery } from './expression'
import { paramsToObject, type RecipeFilterQuery, toRecipeQuery } from './query'

const ALL_AGES =
  "( age: '4 years +' OR age: '3 years +' OR age: '24 months +' OR age: '18 months +' OR age: '12 months +' OR age: '9 months +' OR age: '6 months +' )"

// The two blanks before NOT are expected: one closes the opening bracket, the other begins the
// field name. A null travels as the text "null", matches no age or level and therefore selects all
// of them, while an empty list becomes empty text and adds no clause.
test.each<[RecipeFilterQuery, string]>([
  [{}, ''],
  [
    { age: '9 months', meal: ['breakfast', 'lunch'], ex_allergens: ['Egg'] },
    "( age: '9 months +' OR age: '6 months +' ) AND ( mealFilters:'breakfast' OR mealFilters:'lunch' ) AND (  NOT allergens:'Egg' )",
  ],
  // What a form leaves open selects everything that has an age and a level.
  [
    { age: null, skill_level: null, category: [], diet_type: [], ex_allergens: [], meal: [], order: null },
    `${ALL_AGES} AND ( skillLevel: Easy OR skillLevel: Moderate OR skillLevel: Ambitious )`,
  ],
  [
    { skill_level: 'easy', diet_type: ['vegan', 'gluten-free'], ex_allergens: ['Egg', 'Soy'] },
    "( skillLevel: Easy ) AND ( dietary:'vegan' AND dietary:'gluten-free' ) AND (  NOT allergens:'Egg' AND  NOT allergens:'Soy' )",
  ],
  [
    { category: ['Purées & mashes', "Baby's first bites", 'Dips, 100% "fun"'] },
    `( recipeCategories:'Purées & mashes' OR recipeCategories:"Baby's first bites" OR recipeCategories:'Dips, 100% "fun"' )`,
  ],
])('%j travels as text and is asked for as "%s"', (query, filter) => {
  expect(buildRecipeAlgoliaQuery(paramsToObject(toRecipeQuery(query)))).toBe(filter)
})

test('reads terms whole, and queries that others wrote', () => {
  expect(paramsToObject(toRecipeQuery({ searchTerm: 'mac & cheese, 1+1=2', order: 'asc' }))).toEqual({
    searchTerm: 'mac & cheese, 1+1=2',
    order: 'asc',
  })
  // Both "+" and "%20" are read as a blank, an escaped comma separates items, and the empty meal
  // is left out.
  expect(paramsToObject('category=Finger+foods%2CPostpartum&meal=&searchTerm=mac%20%26%20cheese')).toEqual({
    category: ['Finger foods', 'Postpartum'],
    searchTerm: 'mac & cheese',
  })
})

test('reports a broken query and reads nothing from it', () => {
  const report = jest.spyOn(crashReporting, 'captureException').mockImplementation()
  // The first has a cut-off escape sequence that cannot be decoded, the second no "=" at all; each
  // must be reported once.
  expect(['age=%E0%A4', 'age'].map(paramsToObject)).toEqual([undefined, undefined])
  expect(report).toHaveBeenCalledTimes(2)
})

test('asks the Spanish index in its words', () => {
  // The language stays switched for whatever runs later in this file, so tests that expect English
  // words belong above.
  i18n.locale = 'es'
  expect(buildRecipeAlgoliaQuery({ age: '6 months', skill_level: 'easy' })).toBe(
    "( age: '6 meses +' ) AND ( skillLevel: Fácil )",
  )
})
