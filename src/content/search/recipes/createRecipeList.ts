import type { RootState } from '@/core/store'
import { allergiesOf, mealHolds } from '@/model/allergens'
import type { RecipeCard } from '@/model/records'
import type { SortKey } from '@/model/sorting'
import { fromCache } from '../cache'
import { keepRecipeCards } from '../cards'
import { createSearchList, type SearchedList } from '../lists/createSearchList'
import type { SearchList } from '../lists/list'
import { sortByTitle } from '../sortByTitle'
import { apiRecipesFilter, apiRecipesFilterWithSearchTerm, apiRecipesSearch } from './cached'
import { reportFilters } from './filterClicks'
import { getRecipeSortOptions } from './options'
import { type RecipeFilterQuery, type RecipeFilters, toRecipeQuery } from './query'
import type { FoundRecipes } from './requests'

/** The values of the recipe filter forms, the chosen sort among them. */
export type RecipeSearchFilters = RecipeFilters & { orderKey?: SortKey | null }

export type RecipeList = SearchList<FoundRecipes, RecipeSearchFilters>

/** Not every sort has an index, and an index with a term ranks by the match. */
const ORDERS: Record<SortKey, (recipes: RecipeCard[]) => RecipeCard[]> = {
  popular: (recipes) => recipes,
  recent: (recipes) => [...recipes].sort((one, other) => (other.date ?? 0) - (one.date ?? 0)),
  az: (recipes) => sortByTitle(recipes, 'asc'),
  za: (recipes) => sortByTitle(recipes, 'desc'),
}

/** A filtered search names every choice, in this order, also those left open. */
const OPEN: RecipeFilterQuery = {
  age: null,
  skill_level: null,
  category: [],
  diet_type: [],
  ex_allergens: [],
  meal: [],
  order: null,
  order_by: null,
}

type Definition = {
  name: string
  select: (state: RootState) => RecipeList
  /** Whether the term is reported as one of the filters. */
  reportsTerm: boolean
}

/** A list of recipes, which comes in one piece. */
export const createRecipeList = ({
  name,
  select,
  reportsTerm,
}: Definition): SearchedList<FoundRecipes, RecipeSearchFilters> =>
  createSearchList({
    name,
    select,
    async ask({ term, filters: { orderKey, ...filters }, language: locale }, { dispatch }) {
      const sort = orderKey && getRecipeSortOptions()[orderKey]
      const query = { ...OPEN, ...filters, ...(sort && { order: sort.order, order_by: sort.orderBy }) }
      const withTerm = { ...query, searchTerm: term }
      const isFiltered = Boolean(sort) || Object.keys(filters).length > 0

      const request = () => {
        if (!isFiltered) return apiRecipesSearch({ term, locale })
        if (!term) return apiRecipesFilter({ query: toRecipeQuery(query), locale })
        return apiRecipesFilterWithSearchTerm({ query: toRecipeQuery(withTerm), locale })
      }
      const found = await fromCache(request())
      dispatch(keepRecipeCards({ language: locale, cards: found.results }))
      if (isFiltered) reportFilters(found.indexName, reportsTerm ? withTerm : query)
      // The index takes a meal for harmless whose allergens it doesn't list.
      const excluded = allergiesOf(filters.ex_allergens ?? [])
      const free = found.results.filter((meal) => !mealHolds(meal, excluded))
      return { ...found, results: ORDERS[orderKey ?? 'popular'](free) }
    },
    inOtherLanguage: ({ filters: { category: _, ...filters }, ...search }) => ({ ...search, filters }),
  })
