/*
 * Requests meals, the choices for their filter form and four highlighted meals, in the language
 * that the state holds. Plain searches come from the shared searchRecipesAs, while the filter
 * request picks its call by whether a term is stored. The answers are returned as payloads, which
 * the slice of the meals search puts into the state.
 */
import { createRequest } from '../createRequest'
import { searchLanguage } from '../language'
import { searchRecipesAs, takeRecipes } from '../recipes/actions'
import { apiRecipesFilter, apiRecipesFilterWithSearchTerm } from '../recipes/cached'
import { reportFilters } from '../recipes/filterClicks'
import { apiFetchRecipeFilters } from '../recipes/options'
import { type RecipeFilterQuery, toRecipeQuery } from '../recipes/query'
import { apiFetchHighlightedMealsAlgolia, type FoundRecipes } from '../recipes/requests'
import { sortByTitle } from '../sortByTitle'

export const handleExploreMealsSearch = searchRecipesAs('exploreMealsSearch/handleSearch')

/** Searches afresh: the chosen filters and sort go. */
export const handleExploreMealsSearchWithFilters = searchRecipesAs(
  'exploreMealsSearch/handleExploreMealsSearchWithFilters',
)

/** Filters what the Search tab's term finds. */
export const handleExploreMealsFilter = createRequest<FoundRecipes, { query: RecipeFilterQuery }>(
  'exploreMealsSearch/filter',
  async ({ query }, { dispatch, getState }) => {
    // Read once before the wait, so that the request and takeRecipes work with the same language
    // even if it changes meanwhile.
    const locale = searchLanguage(getState())
    // The term comes from the state, not from the argument, so it must be stored before this is
    // dispatched.
    const { searchTerm } = getState().exploreMealsSearch
    const request = searchTerm
      ? apiRecipesFilterWithSearchTerm({ query: toRecipeQuery({ ...query, searchTerm }), locale })
      : apiRecipesFilter({ query: toRecipeQuery(query), locale })
    const found = await takeRecipes(request, locale, dispatch)
    // Comes after the wait, so a failed request reports no filters.
    reportFilters(found.indexName, query)
    return searchTerm && query.order_by === 'title'
      ? { ...found, results: sortByTitle(found.results, query.order) }
      : found
  },
)

export const handleFetchExploreMealsFilters = createRequest(
  'exploreMealsSearch/exploreMealsFilterOptions',
  (_: object | undefined, { getState }) => apiFetchRecipeFilters({ locale: searchLanguage(getState()) }),
)

export const fetchHighlightedMeals = createRequest(
  'exploreMealsSearch/fetchHighlightedMeals',
  async (ids: { mealId1: string; mealId2: string; mealId3: string; mealId4: string }, { getState }) => {
    const meals = await apiFetchHighlightedMealsAlgolia({ ...ids, locale: searchLanguage(getState()) })
    // Places go by position: an answer of three meals leaves highlightedMeal4 undefined.
    const [highlightedMeal1, highlightedMeal2, highlightedMeal3, highlightedMeal4] = meals
    return { highlightedMeal1, highlightedMeal2, highlightedMeal3, highlightedMeal4 }
  },
)
