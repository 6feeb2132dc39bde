import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FoodCard } from '@/model/records'
import { getSortOptions, type SortOption } from '@/model/sorting'
import { withCards } from '../cards'
import { begins, ends, errorText, type Running } from '../running'
import { settersOf } from '../settersOf'
import {
  getAlgoliaFoodById,
  getAlgoliaFoodsByIds,
  handleFetchFilters,
  handleMoreFoodsSearch,
  handleSearch,
} from './actions'
import type { FoodFilterOptions } from './options'
import type { FoodSearchFilters } from './query'

type FoodSearchState = Running & {
  /** The section of a food's page that was read last. */
  selectedTabByFoodId: Record<string, string>
  showSuggestions: boolean
  searchTerm: string
  /** What the search found, and behind it the foods that were fetched by their ids. */
  results: FoodCard[]
  /** How many of the results the search found. */
  foundCount: number
  /** The baby by whose logs they were sorted out. */
  sortedOutFor: string | null
  moreFoodsResults: FoodCard[]
  filters: Partial<FoodFilterOptions>
  activeFilters: FoodSearchFilters
  sortOptions: ReturnType<typeof getSortOptions>
  activeSort: Partial<SortOption>
  isFetching: boolean
  isSuccess: boolean
  isSearching: boolean
  isRefreshing: boolean
  isFiltering: boolean
  isFetchingFilters: boolean
  currentPage: number
  totalResults: number
  errors: string | null
}

/** What a reset empties. */
const blank = {
  results: [],
  foundCount: 0,
  sortedOutFor: null,
  searchTerm: '',
  activeFilters: {},
  isFetching: false,
  isSearching: false,
  isRefreshing: false,
  isFiltering: false,
  isFetchingFilters: false,
  selectedTabByFoodId: {},
  showSuggestions: false,
  currentPage: 0,
  totalResults: 0,
  errors: null,
}

const set = settersOf<FoodSearchState>()

const setFound = (state: FoodSearchState, found: FoodCard[], others: FoodCard[] = []) => {
  state.results = withCards(found, others)
  state.foundCount = found.length
}

const addFetched = (state: FoodSearchState, { payload: cards }: PayloadAction<FoodCard[]>) => {
  if (cards.length > 0) state.results = withCards(state.results, cards)
}

const setErrors = (state: FoodSearchState, { payload }: { payload?: string }) => {
  state.errors = errorText(payload)
}

const endSearch = (state: FoodSearchState, isSuccess: boolean) => {
  state.isFetching = false
  state.isSearching = false
  state.isRefreshing = false
  state.isSuccess = isSuccess
}

const searchSlice = createSlice({
  name: 'search',
  initialState: (): FoodSearchState => ({
    ...blank,
    moreFoodsResults: [],
    filters: {},
    sortOptions: getSortOptions(),
    activeSort: {},
    isSuccess: false,
    running: {},
  }),
  reducers: {
    setResults: (state, { payload }: PayloadAction<FoodCard[]>) => {
      setFound(state, payload)
      state.errors = null
    },
    setMoreFoodsResults: set('moreFoodsResults'),
    setSelectedTabForFoodId: (state, { payload: { id, tab } }: PayloadAction<{ id: string; tab: string }>) => {
      state.selectedTabByFoodId[id] = tab
    },
    setShowSuggestions: set('showSuggestions'),
    setActiveFilters: (state, { payload: { filters } }: PayloadAction<{ filters: FoodSearchFilters }>) => {
      state.activeFilters = filters
    },
    setActiveSort: set('activeSort'),
    setSearchTerm: set('searchTerm'),
    setCurrentPage: set('currentPage'),
    setTotalResults: set('totalResults'),
    setIsRefreshing: set('isRefreshing'),
    setIsSearching: set('isSearching'),
    resetSearch: (state) => ({ ...state, ...blank }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleSearch.pending, (state, action) => {
        begins(state, 'results', action)
        state.isFetching = true
        state.isRefreshing = action.meta.arg.isRefresh === true
        state.isSearching = !state.isRefreshing
      })
      .addCase(handleSearch.fulfilled, (state, action) => {
        if (!ends(state, 'results', action)) return
        const { cards, found, page, sortedOutFor } = action.payload
        const { results, foundCount } = state
        if (action.meta.arg.isRefresh) setFound(state, cards)
        else setFound(state, withCards(results.slice(0, foundCount), cards), results.slice(foundCount))
        state.sortedOutFor = sortedOutFor
        state.totalResults = found
        state.currentPage = page
        state.errors = null
        endSearch(state, true)
      })
      .addCase(handleSearch.rejected, (state, action) => {
        if (!ends(state, 'results', action)) return
        setErrors(state, action)
        endSearch(state, false)
      })
      .addCase(getAlgoliaFoodById.fulfilled, addFetched)
      .addCase(getAlgoliaFoodsByIds.fulfilled, addFetched)
      .addCase(getAlgoliaFoodById.rejected, setErrors)
      .addCase(getAlgoliaFoodsByIds.rejected, setErrors)
      .addCase(handleMoreFoodsSearch.pending, (state, action) => begins(state, 'others', action))
      .addCase(handleMoreFoodsSearch.fulfilled, (state, action) => {
        if (ends(state, 'others', action)) state.moreFoodsResults = action.payload
      })
      .addCase(handleFetchFilters.pending, (state, action) => {
        begins(state, 'options', action)
        state.isFetchingFilters = true
      })
      .addCase(handleFetchFilters.fulfilled, (state, action) => {
        if (!ends(state, 'options', action)) return
        state.filters = action.payload.filters
        state.sortOptions = action.payload.sortOptions
        state.isFetchingFilters = false
      })
      .addCase(handleFetchFilters.rejected, (state, action) => {
        if (ends(state, 'options', action)) state.isFetchingFilters = false
      })
  },
})

export const searchReducer = searchSlice.reducer
export const {
  setResults,
  setMoreFoodsResults,
  setSelectedTabForFoodId,
  setShowSuggestions,
  setActiveFilters,
  setActiveSort,
  setSearchTerm,
  setCurrentPage,
  setTotalResults,
  setIsRefreshing,
  setIsSearching,
  resetSearch,
} = searchSlice.actions
