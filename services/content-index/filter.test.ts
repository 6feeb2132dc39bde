/** @jest-environment node */
import { BrokenFilter } from '../search/expression'
import type { SearchRecord } from './documents'
import { type FacetFilters, parseFacetFilters, parseFilters } from './filter'

/**
 * Each record holds just the fields that the filters below ask for, hence the cast through
 * unknown. Record d lacks most of them, which also tests filters on absent fields.
 */
const records = [
  {
    objectID: 'a',
    contentType: 'pageRecipe',
    age: '9 months +',
    skillLevel: 'Easy',
    mealFilters: ['breakfast', 'snack'],
    allergens: ['Egg'],
  },
  {
    objectID: 'b',
    contentType: 'pageRecipe',
    age: '6 months +',
    skillLevel: 'Moderate',
    mealFilters: ['breakfast'],
    allergens: ['Tree nut - pecan'],
  },
  {
    objectID: 'c',
    contentType: 'pageRecipe',
    age: '3 years +',
    skillLevel: 'Easy',
    mealFilters: ['dinner'],
    recipeCategories: ["Baby's first", 'Dips & mashes'],
  },
  { objectID: 'd', contentType: 'pageArticle', targetAgeGroup: ['6-8 months'] },
] as unknown as SearchRecord[]

/**
 * Joins the ids in the order of the records, so 'objectID:b OR objectID:a' gives 'ab'.
 */
const ids = (test: (record: SearchRecord) => boolean) =>
  records
    .filter(test)
    .map(({ objectID }) => objectID)
    .join('')

// The third row fixes precedence: AND binds tighter than OR, giving c and d, where the other
// reading would give c alone. It also shows that easy finds Easy. In the row with Baby's first,
// the inner apostrophe is followed by a letter, not by the end of a clause, so the value goes on.
test.each([
  ['', 'abcd'],
  [
    "( age: '9 months +' OR age: '6 months +' ) AND ( skillLevel: Easy OR skillLevel: Moderate ) AND ( mealFilters:'breakfast' ) AND (  NOT allergens:'Egg' )",
    'b',
  ],
  ['skillLevel:easy AND mealFilters:dinner OR objectID:d', 'cd'],
  ['NOT skillLevel:Easy AND NOT contentType:pageArticle', 'b'],
  ["recipeCategories:'Baby's first' AND recipeCategories:'Dips & mashes'", 'c'],
  ['targetAgeGroup:"6-8 months"', 'd'],
  ['objectID:b OR objectID:a OR objectID:zz', 'ab'],
])('filters %s', (filters, found) => {
  expect(ids(parseFilters(filters))).toBe(found)
})

// The unclosed quote and the bare word fail while parseFilters cuts tokens; the other three cut
// well and fail in parseExpression.
test.each(['skillLevel:Easy AND', '( skillLevel:Easy', "skillLevel:'Easy", 'skillLevel:Easy objectID:a', 'Easy'])(
  'refuses %s',
  (filters) => {
    expect(() => parseFilters(filters)).toThrow(BrokenFilter)
  },
)

// In the last row the outer list demands a recipe (a, b, c) and the inner one dinner or snack (c,
// a), which leaves a and c.
test.each<[FacetFilters, string]>([
  ['contentType:pageArticle', 'd'],
  [[['contentType:pageArticle', 'skillLevel:Moderate']], 'bd'],
  [['contentType:pageRecipe', ['mealFilters:dinner', 'mealFilters:snack']], 'ac'],
])('facet filters %j', (filters, found) => {
  expect(ids(parseFacetFilters(filters))).toBe(found)
})
