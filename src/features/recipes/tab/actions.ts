import { recipesSearch } from '@/content'
import type { AppDispatch, RootState } from '@/core/store'
import { type MealsInternalTab, setActiveTab, setShouldClearSearch } from '../state'

type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result

const { handleSearch, selectSearch } = recipesSearch

export const isFiltered = (state: RootState): boolean => Object.keys(selectSearch(state).filters).length > 0

/** Whether the list leaves anything out. */
export const isNarrowed = (state: RootState): boolean => isFiltered(state) || selectSearch(state).term !== ''

/** The results take the place of what is open once they have come, or failed to, unless the parent has gone on by then. */
export const searchMeals =
  (term: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { activeTab } = getState().mealsTab
    const isAnswered = dispatch(handleSearch({ term }))
    const search = selectSearch(getState())
    await isAnswered
    const isWanted = selectSearch(getState()) === search && getState().mealsTab.activeTab === activeTab
    if (isWanted && activeTab !== 'all') dispatch(setActiveTab('all'))
  }

/** Lists all meals again. */
export const forgetSearch = (): Thunk => (dispatch) => void dispatch(handleSearch())

/** For a tab that begins anew: what was searched for elsewhere is over, and nothing is asked for yet. */
export const dropSearch = (): Thunk => (dispatch, getState) => {
  if (isNarrowed(getState())) dispatch(recipesSearch.resetSearch())
}

export const clearSearch = (): Thunk => (dispatch, getState) => {
  dispatch(forgetSearch())
  if (getState().mealsTab.activeTab === 'all') dispatch(setActiveTab('ideas'))
}

export const choose =
  (tab: MealsInternalTab): Thunk =>
  (dispatch) => {
    dispatch(setActiveTab(tab))
    dispatch(setShouldClearSearch(true))
    dispatch(forgetSearch())
  }

/** For a parent who comes back from another tab. What was found stays. */
export const startAnew = (): Thunk => (dispatch, getState) => {
  if (getState().mealsTab.activeTab === 'ideas') return
  dispatch(setActiveTab('ideas'))
  dispatch(setShouldClearSearch(true))
}

/** Pulling a list of one's own down leaves a search behind. */
export const leaveSearch = (): Thunk => (dispatch, getState) => {
  if (selectSearch(getState()).term) dispatch(setActiveTab('ideas'))
}
