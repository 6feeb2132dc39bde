/*
 * Keeps the meals found, the query ID and index name that came with them, the filters and sort in
 * force, the form's choices and the highlighted meals. Three search requests are handled alike by
 * matchers under the key 'results', so they compete for one list. The choices and the highlighted
 * meals run under keys of their own, 'options' and 'others'. An answer is stored once `ends` or
 * `listEnds` has accepted it.
 */
import { createSlice, isFulfilled, isPending, isRejected, type PayloadAction } from '@reduxjs/toolkit'
import type { RecipeCard } from '@/model/records'
import type { RecipeFilterOptions, RecipeSortOption } from '../recipes/options'
import type { RecipeFilters } from '../recipes/query'
import { begins, ends, listBegins, listEnds, listFails, type Searching } from '../running'
import { settersOf } from '../settersOf'
import {
  fetchHighlightedMeals,
  handleExploreMealsFilter,
  handleExploreMealsSearch,
  handleExploreMealsSearchWithFilters,
  handleFetchExploreMealsFilters,
} from './mealsActions'

type Place = 'highlightedMeal1' | 'highlightedMeal2' | 'highlightedMeal3' | 'highlightedMeal4'

type ExploreMealsState = Searching & {
  searchTerm: string
  results: RecipeCard[]
  lastQueryID: string | null
  lastIndexName: string | null
  /**
   * A place is null before loading, and may be undefined when fewer meals came back.
   */
  highlightedMeals: Partial<Record<Place, RecipeCard | null>>
  activeFilters: RecipeFilters
  mealsFilterOptions: Partial<RecipeFilterOptions>
  activeSort: Partial<RecipeSortOption>
}

/** What a reset empties; answers still under way are dropped. */
const blank = {
  results: [],
  searchTerm: '',
  lastQueryID: null,
  lastIndexName: null,
  isFetching: false,
  errors: null,
  activeFilters: {},
  activeSort: {},
  running: {},
}

/**
 * The highlighted meals and the form's choices stand outside `blank`, so a reset leaves them
 * loaded.
 */
const initialState: ExploreMealsState = {
  ...blank,
  highlightedMeals: { highlightedMeal1: null, highlightedMeal2: null, highlightedMeal3: null, highlightedMeal4: null },
  mealsFilterOptions: {},
}

const set = settersOf<ExploreMealsState>()

/**
 * A search added here gets all three matchers below, so its payload must carry results, queryID
 * and indexName. The tuple keeps the payload types when it is spread into them.
 */
const searches = [handleExploreMealsSearch, handleExploreMealsSearchWithFilters, handleExploreMealsFilter] as const

const exploreMealsSearch = createSlice({
  name: 'exploreMealsSearch',
  initialState,
  reducers: {
    setExploreMealsResults: (state, { payload }: PayloadAction<RecipeCard[]>) => {
      state.results = payload
      state.errors = null
    },
    setExploreMealsLastQueryID: set('lastQueryID'),
    setExploreMealsLastIndexName: set('lastIndexName'),
    setExploreMealsHighlightedMeals: set('highlightedMeals'),
    setExploreMealsSearchTerm: set('searchTerm'),
    setExploreMealsIsFetching: set('isFetching'),
    setExploreMealsErrors: set('errors'),
    setExploreMealsActiveFilters: (state, { payload: { filters } }: PayloadAction<{ filters: RecipeFilters }>) => {
      state.activeFilters = filters
    },
    setExploreMealsActiveSort: set('activeSort'),
    resetExploreMealsSearch: (state) => ({ ...state, ...blank }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleExploreMealsSearchWithFilters.pending, (state) => {
        // Runs before the pending matcher, which handles the same action afterwards. The filters
        // and sort go as soon as the search starts, so they stay cleared even if it fails.
        state.activeFilters = {}
        state.activeSort = {}
      })
      .addCase(handleFetchExploreMealsFilters.pending, (state, action) => begins(state, 'options', action))
      .addCase(handleFetchExploreMealsFilters.fulfilled, (state, action) => {
        if (ends(state, 'options', action)) state.mealsFilterOptions = action.payload.filters
      })
      .addCase(fetchHighlightedMeals.pending, (state, action) => listBegins(state, 'others', action))
      .addCase(fetchHighlightedMeals.fulfilled, (state, action) => {
        // The four places are replaced together, not merged with the former ones.
        if (listEnds(state, 'others', action)) state.highlightedMeals = action.payload
      })
      .addCase(fetchHighlightedMeals.rejected, (state, action) => listFails(state, 'others', action))
      .addMatcher(isPending(...searches), (state, action) => listBegins(state, 'results', action))
      .addMatcher(isFulfilled(...searches), (state, action) => {
        // Results, query ID and index name change together or not at all, so the two identifiers
        // belong to the stored list.
        if (!listEnds(state, 'results', action)) return
        const { results, queryID, indexName } = action.payload
        state.results = results
        state.errors = null
        // An answer may lack a query ID; null then keeps the one of an earlier search from
        // lingering.
        state.lastQueryID = queryID ?? null
        state.lastIndexName = indexName
      })
      .addMatcher(isRejected(...searches), (state, action) => listFails(state, 'results', action))
  },
})

export const exploreMealsSearchReducer = exploreMealsSearch.reducer
export const {
  setExploreMealsResults,
  setExploreMealsLastQueryID,
  setExploreMealsLastIndexName,
  setExploreMealsHighlightedMeals,
  setExploreMealsSearchTerm,
  setExploreMealsIsFetching,
  setExploreMealsErrors,
  setExploreMealsActiveFilters,
  setExploreMealsActiveSort,
  resetExploreMealsSearch,
} = exploreMealsSearch.actions
