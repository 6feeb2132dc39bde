import { type FoodSearchFilters, foodSearch } from '@/content'
import type { AppDispatch, RootState } from '@/core/store'

export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result

const { handleSearch, selectList, selectSearch, setSearchTerm, setShowSuggestions } = foodSearch

export const isFiltered = (state: RootState): boolean => Object.keys(selectSearch(state).filters).length > 0

const search =
  (term: string, filters: FoodSearchFilters): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch(setShowSuggestions(false))
    dispatch(setSearchTerm(term))
    return dispatch(handleSearch({ term, filters }))
  }

/** A term that the parent submits is looked for among all foods. */
export const searchAllFoods = (term: string) => search(term, {})

/** Clearing the field takes back the term alone. */
export const searchWithoutTerm = (): Thunk<Promise<void>> => (dispatch, getState) =>
  dispatch(search('', selectSearch(getState()).filters))

/** How many foods the newest search has found, once that is known. */
const countFound = (state: RootState): number | undefined => {
  const list = selectList(state)
  return list.state === 'known' && !list.newer ? list.data.results.length : undefined
}

/** What is typed counts once the parent rests. It asks nothing, but an emptied field takes along what found no food yet. */
export const settleTerm =
  (term: string): Thunk =>
  (dispatch, getState) => {
    const isTaken = !term.trim() && selectSearch(getState()).term.trim() !== ''
    if (isTaken && !countFound(getState())) void dispatch(searchWithoutTerm())
    else dispatch(setSearchTerm(term))
  }

/** Filters what is typed, submitted or not. */
export const filterFoods =
  (filters: FoodSearchFilters): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(search(getState().search.searchTerm, filters))

export const refreshFoods = (): Thunk<Promise<void>> => (dispatch, getState) =>
  dispatch(filterFoods(selectSearch(getState()).filters))

/** Filters that left nothing don't wait for the parent's return. */
export const dropFruitlessFilters = (): Thunk => (dispatch, getState) => {
  const state = getState()
  if (countFound(state) === 0 && isFiltered(state) && !state.search.searchTerm.trim()) void dispatch(searchAllFoods(''))
}
