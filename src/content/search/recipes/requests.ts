import type { Language } from '@/i18n'
import { type RecipeCard, type RecipeHit, transformRecipesSearchResults } from '@/model/records'
import { buildRecipeAlgoliaQuery } from './expression'
import { getAlgoliaRecipesIndex, getAlgoliaRecipesIndexName } from './indexes'
import { type ParsedRecipeQuery, paramsToObject } from './query'

type InLanguage = { locale: Language }

/** The query id and the index name tell the insights service which search a result came from. */
export type FoundRecipes = { results: RecipeCard[]; queryID?: string; indexName: string }

/** No food tells of these: a meal without a list of its own may hold them. */
const ONLY_LISTED = ['Coconut', 'FPIES Trigger']

async function search(
  term: string,
  query: ParsedRecipeQuery | undefined,
  { locale }: InLanguage,
): Promise<FoundRecipes> {
  const { hits, queryID } = await getAlgoliaRecipesIndex(query, locale).search<RecipeHit>(term, {
    ...(query && { filters: buildRecipeAlgoliaQuery(query) }),
    clickAnalytics: true,
  })
  const isListNeeded = ONLY_LISTED.some((name) => query?.ex_allergens?.includes(name))
  return {
    results: transformRecipesSearchResults(
      isListNeeded ? hits.filter(({ allergens }) => allergens?.every(Boolean)) : hits,
    ),
    queryID,
    indexName: getAlgoliaRecipesIndexName(query, locale),
  }
}

export const apiRecipesSearchAlgolia = ({ term, ...language }: { term: string } & InLanguage) =>
  search(term, undefined, language)

export const apiRecipesFilterAlgolia = ({ query, ...language }: { query: string } & InLanguage) =>
  search('', paramsToObject(query) ?? {}, language)

export function apiRecipesFilterAlgoliaWithSearchTerm({ query, ...language }: { query: string } & InLanguage) {
  const parsed = paramsToObject(query) ?? {}
  return search(parsed.searchTerm ?? '', parsed, language)
}

/** Recipes that were withdrawn are left out. */
export async function apiRecipesGetByIdsAlgolia({
  recipeIds,
  locale,
}: { recipeIds: readonly string[] } & InLanguage): Promise<RecipeCard[]> {
  const records = await getAlgoliaRecipesIndex(undefined, locale).getObjects<RecipeHit>(recipeIds)
  return transformRecipesSearchResults(records)
}

/** Four chosen recipes, in the order of the index. */
export async function apiFetchHighlightedMealsAlgolia({
  mealId1,
  mealId2,
  mealId3,
  mealId4,
  locale,
}: { mealId1: string; mealId2: string; mealId3: string; mealId4: string } & InLanguage): Promise<RecipeCard[]> {
  const filters = [mealId1, mealId2, mealId3, mealId4].map((id) => `objectID:${id}`).join(' OR ')
  const { hits } = await getAlgoliaRecipesIndex(undefined, locale).search<RecipeHit>('', { filters })
  return transformRecipesSearchResults(hits)
}
