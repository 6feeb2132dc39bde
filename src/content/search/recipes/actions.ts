import type { AppDispatch } from '@/core/store'
import type { Language } from '@/i18n'
import { type CacheRequest, fromCache } from '../cache'
import { keepRecipeCards, notListed } from '../cards'
import { createRequest, type SearchRequest } from '../createRequest'
import { searchLanguage } from '../language'
import { apiRecipesFilter, apiRecipesFilterWithSearchTerm, apiRecipesSearch } from './cached'
import { reportFilters } from './filterClicks'
import { apiFetchRecipeFilters } from './options'
import { paramsToObject, type RecipeFilterQuery, toRecipeQuery } from './query'
import { apiRecipesGetByIdsAlgolia, type FoundRecipes } from './requests'

/** The recipes of an answer, also kept for whoever asks for one by its id. */
export async function takeRecipes(
  request: CacheRequest<FoundRecipes>,
  language: Language,
  dispatch: AppDispatch,
): Promise<FoundRecipes> {
  const found = await fromCache(request)
  dispatch(keepRecipeCards({ language, cards: found.results }))
  return found
}

/** A search by term alone, for each list that keeps what it found. */
export const searchRecipesAs = (type: string): SearchRequest<FoundRecipes, { term: string }> =>
  createRequest(type, ({ term }, { dispatch, getState }) => {
    const locale = searchLanguage(getState())
    return takeRecipes(apiRecipesSearch({ term, locale }), locale, dispatch)
  })

export const handleSearch = searchRecipesAs('recipesSearch/handleSearch')

/** A query object, or a query text such as the empty one. */
type Filter = { query: RecipeFilterQuery | string }

const fieldsOf = ({ query }: Filter): RecipeFilterQuery =>
  typeof query === 'string' ? (paramsToObject(query) ?? {}) : query

export const handleFilter = createRequest<FoundRecipes, Filter>(
  'recipesSearch/filter',
  async (filter, { dispatch, getState }) => {
    const locale = searchLanguage(getState())
    const fields = fieldsOf(filter)
    const found = await takeRecipes(apiRecipesFilter({ query: toRecipeQuery(fields), locale }), locale, dispatch)
    reportFilters(found.indexName, fields)
    return found
  },
)

/** Filters what the term of the recipes tab finds. */
export const handleRecipesFilterWithSearchTerm = createRequest<FoundRecipes, Filter>(
  'recipesSearch/filterWithSearchTerm',
  async (filter, { dispatch, getState }) => {
    const locale = searchLanguage(getState())
    const given = fieldsOf(filter)
    const fields = { ...given, searchTerm: given.searchTerm || getState().recipesSearch.searchTerm }
    const request = apiRecipesFilterWithSearchTerm({ query: toRecipeQuery(fields), locale })
    const found = await takeRecipes(request, locale, dispatch)
    reportFilters(found.indexName, fields)
    return found
  },
)

export const handleFetchFilters = createRequest(
  'recipesSearch/recipeFilterOptions',
  (_: object | undefined, { getState }) => apiFetchRecipeFilters({ locale: searchLanguage(getState()) }),
)

/** The unfiltered list, to which a cleared search returns at once. */
export const handleFetchRecipesSearchAll = createRequest(
  'recipesSearch/all',
  (_: object | undefined, { dispatch, getState }) => {
    const locale = searchLanguage(getState())
    return takeRecipes(apiRecipesSearch({ term: '', locale }), locale, dispatch)
  },
)

/** Recipes known only by their ids, such as logged ones. Withdrawn ones are left out. */
export const getAlgoliaRecipesByIds = createRequest(
  'recipesSearch/getAlgoliaRecipesByIds',
  async ({ recipeIds }: { recipeIds: readonly string[] }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const seen = () => getState().cardsById.recipes[language]
    const missing = [...new Set(recipeIds)].filter((id) => !seen()[id])
    if (missing.length > 0) {
      const cards = await apiRecipesGetByIdsAlgolia({ recipeIds: missing, locale: language })
      dispatch(keepRecipeCards({ language, cards }))
    }
    return notListed(recipeIds, seen(), getState().recipesSearch.results)
  },
)
