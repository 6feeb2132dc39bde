import { cachedSearchApi, fromCache } from '../cache'
import { foodCollection } from '../language'
import type { SearchedList } from '../lists/createSearchList'
import { createFoodList, type FoundFoods } from './createFoodList'
import { buildFoodSearchParams, type FoodSearchFilters, pageSizeOf } from './query'

/** The list of the foods tab, and of those who pick foods to log. */
export const foodList: SearchedList<FoundFoods, FoodSearchFilters> = createFoodList({
  name: 'search',
  select: ({ search }) => search.list,
  async ask({ term, filters, language }, { dispatch }, page) {
    const { per_page: hitsPerPage, sort_by: sortBy, filter_by: filterBy } = buildFoodSearchParams(filters)
    // A new list is always fresh; its further pages may be those of the last time.
    const isRefresh = page === undefined
    const request = cachedSearchApi.endpoints.searchFoods.initiate(
      { term, foodCollectionName: foodCollection(language), isRefresh, page: page ?? 0, hitsPerPage, sortBy, filterBy },
      { subscribe: false },
    )
    return { answer: await fromCache(dispatch(request), { isRefresh }), pageSize: pageSizeOf(filters) }
  },
  // A food's name means nothing in the other language, but what the baby can't have stays so.
  inOtherLanguage: (search) => ({ ...search, term: '' }),
})
