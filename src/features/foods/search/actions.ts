import { type FoodSearchFilters, type FoodSearchQuery, foodSearch } from '@/content/state'
import type { AppDispatch, RootState } from '@/core/store'
import { translate } from '@/i18n'
import type { SortKey } from '@/model/sorting'
import { CustomToast } from '@/ui'

export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result
type SearchState = RootState['search']

export const isFiltered = ({ activeFilters, activeSort }: Pick<SearchState, 'activeFilters' | 'activeSort'>): boolean =>
  Object.keys(activeFilters).length > 0 || Object.keys(activeSort).length > 0

/** The filters with the order that their chosen sort stands for. */
export function sortedQuery(filters: FoodSearchFilters, sortOptions: SearchState['sortOptions']): FoodSearchQuery {
  if (!filters.orderKey) return filters
  const sort = sortOptions[filters.orderKey as SortKey]
  return { ...filters, order: sort?.order ?? null, order_by: sort?.orderBy ?? null }
}

const {
  handleSearch,
  pageSizeOf,
  setActiveFilters,
  setActiveSort,
  setSearchTerm,
  setShowSuggestions,
  setTotalResults,
} = foodSearch

/** The page behind the last. Of the tried foods a page may show few or none, so not the cards are counted. */
export const nextPage = ({ currentPage, totalResults, activeFilters }: SearchState): number | undefined =>
  currentPage * pageSizeOf(activeFilters) < totalResults ? currentPage + 1 : undefined

/** Adds the next page that has something to add. */
export const loadMore = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { foundCount } = getState().search
  for (;;) {
    const { search } = getState()
    const page = nextPage(search)
    if (!page || search.isFetching || search.foundCount !== foundCount) return
    const query = sortedQuery(search.activeFilters, search.sortOptions)
    await dispatch(handleSearch({ term: search.searchTerm, page, query }))
    if (!getState().search.isSuccess) return
  }
}

/** Searches from the first page, for the term and the filters in force. */
export const searchAnew = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(setShowSuggestions(false))
  const { searchTerm, activeFilters, sortOptions } = getState().search
  await dispatch(handleSearch({ term: searchTerm, query: sortedQuery(activeFilters, sortOptions), isRefresh: true }))
  const { isFetching, isSuccess, foundCount } = getState().search
  if (isFetching) return
  if (isSuccess) return foundCount === 0 ? dispatch(loadMore()) : undefined
  // What is listed was found by an earlier search: no page of this one may follow it.
  dispatch(setTotalResults(0))
  if (foundCount > 0) {
    CustomToast.show({
      type: 'error',
      text1: translate('library.errorTitle'),
      text2: translate('library.errorMessage'),
    })
  }
}

/** Clearing the field takes back the term alone. */
export const searchWithoutTerm = (): Thunk<Promise<void>> => (dispatch) => {
  dispatch(setSearchTerm(''))
  return dispatch(searchAnew())
}

/** A term that the parent submits is looked for among all foods. */
export const searchAllFoods =
  (term: string): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch(setActiveFilters({ filters: {} }))
    dispatch(setActiveSort({}))
    dispatch(setSearchTerm(term))
    return dispatch(searchAnew())
  }

/** Nothing was found, and nothing typed that could explain it. */
export const isBare = ({ foundCount, searchTerm }: SearchState): boolean => foundCount === 0 && !searchTerm.trim()

/** For a list that waits for no answer. */
export const fillList = (): Thunk => (dispatch, getState) => {
  if (!getState().search.isFetching) void dispatch(searchAnew())
}

/** Filters that left nothing don't wait for the parent's return. */
export const dropFruitlessFilters = (): Thunk => (dispatch, getState) => {
  const { search } = getState()
  if (isBare(search) && isFiltered(search) && !search.isFetching) void dispatch(searchAllFoods(''))
}
