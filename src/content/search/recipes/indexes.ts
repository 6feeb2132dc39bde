/*
 * Picks the search index that fits a sort and a language and opens a client for it. The order
 * comes from the index itself, so each supported sort needs its own setting.
 */
import type { Language } from '@/i18n'
import { settings } from '@/platform'
import { contentIndex } from '../clients/contentIndex'
import type { ParsedRecipeQuery } from './query'

/** Sorts for which an index of its own exists, by field and direction. */
const SORTED = {
  'title asc': 'ALGOLIA_INDEX_RECIPE_ITEM_TITLE_ASC',
  'title desc': 'ALGOLIA_INDEX_RECIPE_ITEM_TITLE_DESC',
  'date asc': 'ALGOLIA_INDEX_RECIPE_ITEM_RECENTLY_ADDED',
} as const

/**
 * Own keys only, so that text such as "toString" is no sort.
 */
const isSorted = (sort: string): sort is keyof typeof SORTED => Object.hasOwn(SORTED, sort)

type Sort = Pick<ParsedRecipeQuery, 'order' | 'order_by'>
type Chosen = Language | null

export function getAlgoliaRecipesIndexName(query?: Sort, language?: Chosen): string {
  // Without a query this reads "undefined undefined", which is no key of SORTED and so leads to
  // the plain index.
  const sort = `${query?.order_by} ${query?.order}`
  const name = isSorted(sort) ? SORTED[sort] : 'ALGOLIA_INDEX_RECIPE_ITEM'
  return settings[language === 'es' ? (`${name}_ES` as const) : name]
}

export const getAlgoliaRecipesIndex = (query?: Sort, language?: Chosen) =>
  contentIndex(getAlgoliaRecipesIndexName(query, language))
