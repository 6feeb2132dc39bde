import { cachedSearchApi, fromCache } from '../cache'
import { multiSearchFoodIndex } from '../clients/foodIndex'
import { createFoodList, type FoundFoods } from '../foods/createFoodList'
import { buildFoodSearchParams, type FoodSearchFilters, pageSizeOf, sortOf } from '../foods/query'
import { foodCollection } from '../language'
import type { SearchedList } from '../lists/createSearchList'
import { sortByTitle } from '../sortByTitle'

/** As many as the Search tab shows of a term at once. */
const TERM_PAGE = 100

/** The foods of the Search tab: the first hundred of a term from the cache, filtered ones page by page, always fresh. */
export const exploreFoodsSearch: SearchedList<FoundFoods, FoodSearchFilters> = createFoodList({
  name: 'exploreFoodsSearch',
  select: ({ exploreFoodsSearch }) => exploreFoodsSearch,
  async ask({ term, filters, language }, { dispatch }, page = 0) {
    const foodCollectionName = foodCollection(language)
    if (Object.keys(filters).length === 0) {
      const request = cachedSearchApi.endpoints.searchTabSearchFoods.initiate(
        { term, foodCollectionName, page },
        { subscribe: false },
      )
      return { answer: await fromCache(dispatch(request)), pageSize: TERM_PAGE }
    }
    const params = { q: term || '*', page, ...buildFoodSearchParams(filters) }
    return { answer: await multiSearchFoodIndex(foodCollectionName, params), pageSize: pageSizeOf(filters) }
  },
  arrange(cards, { term, filters }) {
    const { order, orderBy } = sortOf(filters) ?? {}
    return term && orderBy === 'title' ? sortByTitle(cards, order) : cards
  },
})
