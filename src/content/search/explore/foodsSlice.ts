/*
 * Keeps the state of a food search: the cards found, the term, the filters and sort in force, the
 * page reached and the choices for the filter form. Two search requests feed the list and a third
 * brings the choices. Each is entered with `begins` when it starts and must pass `ends` before its
 * answer may touch the state. The two searches share the key 'results', while the choices use
 * 'options', so loading the form doesn't compete with a search. Plain setters stand beside this
 * for values that screens write directly.
 */
import { createSlice, isRejected, type PayloadAction } from '@reduxjs/toolkit'
import type { FoodCard } from '@/model/records'
import { getSortOptions, type SortOption } from '@/model/sorting'
import { withCards } from '../cards'
import type { FoodFilterOptions } from '../foods/options'
import type { FoodSearchFilters } from '../foods/query'
import { begins, ends, errorText, type Running } from '../running'
import { settersOf } from '../settersOf'
import {
  handleExploreFoodsSearch,
  handleExploreFoodsSearchWithFilters,
  handleFetchFiltersExploreFoods,
} from './foodsActions'

type ExploreFoodsState = Running & {
  results: FoodCard[]
  isSearching: boolean
  searchTerm: string
  errors: string | null
  foodTypesFilter?: string[]
  filters: Partial<FoodFilterOptions>
  activeFilters: FoodSearchFilters
  sortOptions: ReturnType<typeof getSortOptions>
  activeSort: Partial<SortOption>
  totalResultsNumber: number
  currentPage: number
}

/** What a reset empties; answers still under way are dropped. */
const blank = {
  results: [],
  searchTerm: '',
  activeFilters: {},
  isSearching: false,
  currentPage: 0,
  totalResultsNumber: 0,
  errors: null,
  running: {},
}

const set = settersOf<ExploreFoodsState>()

const exploreFoodsSearch = createSlice({
  name: 'exploreFoodsSearch',
  // A function, so that getSortOptions runs when the state is first needed and not when the module
  // is imported.
  initialState: (): ExploreFoodsState => ({
    ...blank,
    filters: {},
    sortOptions: getSortOptions(),
    activeSort: {},
  }),
  reducers: {
    setExploreFoodsResults: (state, { payload }: PayloadAction<FoodCard[]>) => {
      state.results = payload
      state.errors = null
    },
    setExploreFoodsSearchTerm: set('searchTerm'),
    setIsExploreFoodsSearching: set('isSearching'),
    setExploreFoodsErrors: set('errors'),
    setExploreFoodsFoodTypesFilter: set('foodTypesFilter'),
    // The payload wraps the filters in an object, so the plain setter from `set` would store the
    // wrapper instead.
    setActiveFilters: (state, { payload: { filters } }: PayloadAction<{ filters: FoodSearchFilters }>) => {
      state.activeFilters = filters
    },
    setActiveSort: set('activeSort'),
    setTotalResultsNumber: set('totalResultsNumber'),
    setCurrentPage: set('currentPage'),
    // Whatever `blank` doesn't name survives: the form's choices, the sort options, the active
    // sort and foodTypesFilter.
    resetExploreFoodsSearch: (state) => ({ ...state, ...blank }),
  },
  // Redux Toolkit wants the cases before the matchers, so a new addCase must go above addMatcher.
  extraReducers: (builder) => {
    builder
      .addCase(handleExploreFoodsSearch.pending, (state, action) => {
        begins(state, 'results', action)
        state.isSearching = true
        state.foodTypesFilter = action.meta.arg.foodTypes
      })
      .addCase(handleExploreFoodsSearch.fulfilled, (state, action) => {
        // An answer that `ends` turns down changes nothing, not even isSearching.
        if (!ends(state, 'results', action)) return
        state.results = action.payload
        state.errors = null
        state.isSearching = false
      })
      // A further page loads without a sign of it.
      .addCase(handleExploreFoodsSearchWithFilters.pending, (state, action) => {
        begins(state, 'results', action)
        // Page 0 or no page counts as a new search and gives true; page 1 gives false.
        state.isSearching = !action.meta.arg.page
      })
      .addCase(handleExploreFoodsSearchWithFilters.fulfilled, (state, action) => {
        if (!ends(state, 'results', action)) return
        const { cards, found, page } = action.payload
        // Without isRefresh the cards are merged into the list, even for page 0.
        state.results = action.meta.arg.isRefresh ? cards : withCards(state.results, cards)
        state.totalResultsNumber = found
        state.currentPage = page
        state.errors = null
        state.isSearching = false
      })
      .addCase(handleFetchFiltersExploreFoods.pending, (state, action) => begins(state, 'options', action))
      .addCase(handleFetchFiltersExploreFoods.fulfilled, (state, action) => {
        if (!ends(state, 'options', action)) return
        state.filters = action.payload.filters
        state.sortOptions = action.payload.sortOptions
      })
      .addMatcher(isRejected(handleExploreFoodsSearch, handleExploreFoodsSearchWithFilters), (state, action) => {
        if (!ends(state, 'results', action)) return
        // The cards found before stay in place beside the error.
        state.errors = errorText(action.payload)
        state.isSearching = false
      })
  },
})

export const exploreFoodsSearchReducer = exploreFoodsSearch.reducer
export const {
  setExploreFoodsResults,
  setExploreFoodsSearchTerm,
  setIsExploreFoodsSearching,
  setExploreFoodsErrors,
  setExploreFoodsFoodTypesFilter,
  setActiveFilters,
  setActiveSort,
  setTotalResultsNumber,
  setCurrentPage,
  resetExploreFoodsSearch,
} = exploreFoodsSearch.actions
