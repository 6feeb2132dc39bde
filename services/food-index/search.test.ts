/** @jest-environment node */
import { catalogue, recipeById } from '../catalogue'
import { monthsOf } from '../derived/age'
import type { View } from '../view'
import { relatedRecipeIds } from './documents'
import { type Parameters, searchFoods } from './search'

/**
 * A fixed moment keeps the dates in the documents the same on every run.
 */
const view: View = { language: 'en', host: 'localhost:1', now: new Date('2026-05-05T10:00:00Z') }
const titles = (parameters: Parameters, language = view.language) =>
  searchFoods(parameters, { ...view, language }).hits.map(({ document }) => document.title)

test('pages hold every food once, and page 0 is the first', () => {
  const sorted = { q: '*', per_page: 20, sort_by: '_text_match:desc,rank:desc' }
  const first = searchFoods({ ...sorted, page: 0 }, view)
  // The whole answers are equal, including the page number reported back.
  expect(first).toEqual(searchFoods({ ...sorted, page: 1 }, view))
  expect([first.page, first.found, first.hits.length]).toEqual([1, catalogue.foods.length, 20])

  const pages = Array.from({ length: Math.ceil(first.found / 20) }, (_, index) =>
    searchFoods({ ...sorted, page: index + 1 }, view).hits.map(({ document }) => document.id),
  )
  // Comparing sorted ids exposes both a food missing between two pages and one that appears on
  // both.
  expect(pages.flat().toSorted()).toEqual(catalogue.foods.map(({ id }) => id).toSorted())
  expect(searchFoods({ ...sorted, page: pages.length + 1 }, view).hits).toEqual([])
})

test('the best match comes first, whatever else is asked for, and accents do not count', () => {
  // By title alone, descending, "Eggplant" would precede "Egg"; the order expected here therefore
  // proves that the match decides first.
  const found = titles({ q: 'EGG', sort_by: '_text_match:desc,title:desc' })
  expect(found.slice(0, 2)).toEqual(['Egg', 'Eggplant'])
  expect(found.slice(2).every((title) => / egg/i.test(title))).toBe(true)
  expect(titles({ q: 'platano' }, 'es')).toContain('Plátano')
  // Letters from the middle of a word are no match.
  expect(titles({ q: 'gg' })).toEqual([])
})

// Plurals, misspellings and regional names must all lead to the food. "camote" shares little with
// "Batata", so likeness to the title cannot be enough. Only the first hit is checked; others may
// follow.
test.each<[View['language'], string, string]>([
  ['en', 'eggs', 'Egg'],
  ['en', 'strawbery', 'Strawberry'],
  ['en', 'blueberries', 'Blueberry'],
  ['en', 'sweet potatos', 'Sweet potato'],
  ['es', 'papa', 'Papa'],
  ['es', 'fresas', 'Fresa'],
  ['es', 'camote', 'Batata'],
  ['es', 'cacahuates', 'Maní'],
  ['es', 'nuez pacana', 'Nuez pecana'],
])('in %s, "%s" finds %s first', (language, q, title) => {
  expect(titles({ q, sort_by: '_text_match:desc,rank:desc' }, language)[0]).toBe(title)
})

test('sorts by title in both directions and refuses an unknown field', () => {
  // 250 is the largest page allowed. The comparison with the last title below needs the whole
  // catalogue to fit on it.
  const rising = titles({ per_page: 250, sort_by: 'title:asc' }, 'es')
  expect(rising).toEqual(rising.toSorted(new Intl.Collator('es').compare))
  expect(titles({ per_page: 250, sort_by: 'title:desc' }, 'es')[0]).toBe(rising.at(-1))
  expect(() => titles({ sort_by: 'colour:asc' })).toThrow('colour')
})

test('the meal ideas of a food begin with those for the youngest', () => {
  for (const food of catalogue.foods) {
    // relatedRecipeIds returns known meals only, so the fallback age just satisfies the types.
    const ages = relatedRecipeIds(food).map((id) => monthsOf(recipeById.get(id)?.age ?? '4 years +'))
    // The id stands on both sides so that a failure names the food.
    expect([food.id, ages]).toEqual([food.id, ages.toSorted((a, b) => a - b)])
  }
})
