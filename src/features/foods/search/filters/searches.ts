import type { UnknownAction } from '@reduxjs/toolkit'
import { exploreFoodsSearch, type FoodSearchFilters, foodSearch } from '@/content'
import { goBack, navigate, Routes } from '@/core/navigation'
import type { RootState } from '@/core/store'
import type { SortOption } from '@/model/sorting'
import { searchAnew, sortedQuery, type Thunk } from '../actions'

/** A search whose filters a form changes. */
export type FilteredSearch = {
  select: (state: RootState) => Pick<RootState['search'], 'activeFilters' | 'activeSort' | 'filters' | 'sortOptions'>
  setActiveFilters: (payload: { filters: FoodSearchFilters }) => UnknownAction
  setActiveSort: (sort: Partial<SortOption>) => UnknownAction
  loadOptions: () => Thunk<unknown>
  searchAnew: () => Thunk<unknown>
  leave: () => void
}

export const foodsTabSearch: FilteredSearch = {
  ...foodSearch,
  select: ({ search }) => search,
  loadOptions: () => (dispatch) => dispatch(foodSearch.handleFetchFilters({})),
  searchAnew,
  leave: () => navigate(Routes.foods),
}

export const exploreTabSearch: FilteredSearch = {
  ...exploreFoodsSearch,
  select: ({ exploreFoodsSearch: search }) => search,
  loadOptions: () => (dispatch) => dispatch(exploreFoodsSearch.handleFetchFiltersExploreFoods({})),
  searchAnew: () => (dispatch, getState) => {
    const { searchTerm: term, activeFilters, sortOptions } = getState().exploreFoodsSearch
    const query = sortedQuery(activeFilters, sortOptions)
    return dispatch(exploreFoodsSearch.handleExploreFoodsSearchWithFilters({ term, query, isRefresh: true }))
  },
  leave: goBack,
}
