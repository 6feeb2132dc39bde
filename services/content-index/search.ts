/*
 * Defines the indexes, each a pair of record builder and sort order, and runs searches on them.
 * findIndex splits a name into index and language; searchIndex then builds the records for the
 * view, scores titles, applies both kinds of filter and sorts. Records are built anew for every
 * search, so none has to be refreshed when the view changes.
 */
import { catalogue, foodById, type Language, recipeById } from '../catalogue'
import { titleMatch } from '../search/match'
import type { View } from '../view'
import {
  articleRecord,
  guideRecord,
  indexedRecipes,
  type RecipeRecord,
  recipeRecord,
  type SearchRecord,
} from './documents'
import { type FacetFilters, parseFacetFilters, parseFilters } from './filter'

export type Parameters = {
  query?: string
  filters?: string
  facetFilters?: FacetFilters
  clickAnalytics?: boolean | string
}

/**
 * The score is kept beside the record, so it can steer the sort and be dropped before the answer.
 */
type Found = { record: SearchRecord; match: number }
type Index = { records: (view: View) => SearchRecord[]; order: (language: Language) => (a: Found, b: Found) => number }

const recipes = (view: View): RecipeRecord[] => indexedRecipes().map((recipe) => recipeRecord(recipe, view))

const everything = (view: View): SearchRecord[] => [
  ...recipes(view),
  ...catalogue.guides.map((guide) => guideRecord(guide, view)),
  ...catalogue.articles.map((article) => articleRecord(article, view)),
]

/** A food that the title names may be searched by its other names too. */
const namesOfFoods = ({ objectID, title }: SearchRecord, language: Language): string[] =>
  (recipeById.get(objectID)?.foods ?? [])
    .flatMap((id) => foodById.get(id) ?? [])
    .filter((food) => title.toLowerCase().includes(food.title[language].toLowerCase()))
    .flatMap((food) => food.otherNames?.[language] ?? [])

/**
 * With numeric, 'Step 2' comes before 'Step 10'; with base sensitivity, titles that differ only in
 * case or accents count as equal and keep their earlier order.
 */
const byTitle = (language: Language) => {
  const { compare } = new Intl.Collator(language, { numeric: true, sensitivity: 'base' })
  return (a: Found, b: Found) => compare(a.record.title, b.record.title)
}

/** Recipes without an order stand last. */
const place = ({ record }: Found) => ('order' in record && record.order) || Number.POSITIVE_INFINITY
/**
 * Guides and articles have no createdAt and count as 0, the oldest.
 */
const created = ({ record }: Found) => ('createdAt' in record ? record.createdAt : 0)
const bestMatch = (a: Found, b: Found) => b.match - a.match

const INDEXES: Record<string, Index | undefined> = {
  recipes: {
    records: recipes,
    // Two recipes without an order both stand at Infinity, and Infinity minus Infinity is NaN,
    // which is no valid sort result; hence the test for equality first.
    order: () => (a, b) => bestMatch(a, b) || (place(a) === place(b) ? 0 : place(a) - place(b)),
  },
  recipes_title_asc: { records: recipes, order: byTitle },
  recipes_title_desc: { records: recipes, order: (language) => (a, b) => byTitle(language)(b, a) },
  recipes_recent: { records: recipes, order: () => (a, b) => created(b) - created(a) },
  prod_generic_search: {
    records: everything,
    order: (language) => (a, b) => bestMatch(a, b) || byTitle(language)(a, b),
  },
}
// Both names share one object, so a change to either index changes both.
INDEXES.prod_generic_search_v2 = INDEXES.prod_generic_search

/** Each index has a Spanish twin, named with "_es" behind. */
export const findIndex = (name: string): { index: Index; language: Language } | undefined => {
  // The suffix is found in any case, but the rest of the name must match exactly: 'recipes_ES'
  // gives recipes in Spanish, 'Recipes_es' finds nothing.
  const language = name.toLowerCase().endsWith('_es') ? 'es' : 'en'
  const index = INDEXES[language === 'es' ? name.slice(0, -3) : name]
  return index && { index, language }
}

export const searchIndex = (index: Index, parameters: Parameters, view: View): SearchRecord[] => {
  const match = titleMatch(parameters.query ?? '')
  // Parsed once, before any record is built, so a broken filter throws even if nothing would
  // match. An absent filter lets every record through.
  const tests = [parseFilters(parameters.filters ?? ''), parseFacetFilters(parameters.facetFilters ?? [])]
  // A record needs a score above 0 and must pass both tests. The sort works on the new array made
  // by filter, so the catalogue's order is untouched.
  return index
    .records(view)
    .map((record) => ({ record, match: match(record.title, namesOfFoods(record, view.language)) }))
    .filter((found) => found.match > 0 && tests.every((test) => test(found.record)))
    .sort(index.order(view.language))
    .map(({ record }) => record)
}
