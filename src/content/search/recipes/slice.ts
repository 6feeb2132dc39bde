/*
 * Holds the state of the recipe search in the store and updates it as requests start, succeed or
 * fail. The three kinds of search share the part "results", while the full list and the filter
 * options have parts of their own. An answer is taken only if its request is still the current one
 * for its part, so a slow older answer can't replace a newer one.
 */
import { createSlice, isFulfilled, isPending, isRejected, type PayloadAction } from '@reduxjs/toolkit'
import type { RecipeCard } from '@/model/records'
import { withCards } from '../cards'
import { begins, ends, errorText, listBegins, listEnds, listFails, type Searching } from '../running'
import { settersOf } from '../settersOf'
import {
  getAlgoliaRecipesByIds,
  handleFetchFilters,
  handleFetchRecipesSearchAll,
  handleFilter,
  handleRecipesFilterWithSearchTerm,
  handleSearch,
} from './actions'
import type { RecipeFilterOptions, RecipeSortOption } from './options'
import type { RecipeFilters } from './query'

type RecipesSearchState = Searching & {
  searchTerm: string
  /** What the search found, and behind it the recipes that were fetched by their ids. */
  results: RecipeCard[]
  /** How many of the results the search found. */
  foundCount: number
  /**
   * Filled by a request of its own and kept when the search is reset.
   */
  all: RecipeCard[]
  lastQueryID: string | null
  lastIndexName: string | null
  recipeFilterOptions: Partial<RecipeFilterOptions>
  activeFilters: RecipeFilters
  activeSort: Partial<RecipeSortOption>
}

/** What a reset empties. */
const blank = {
  results: [],
  foundCount: 0,
  searchTerm: '',
  lastQueryID: null,
  lastIndexName: null,
  recipeFilterOptions: {},
  activeFilters: {},
  isFetching: false,
  errors: null,
}

/**
 * What is added to blank here survives a reset: the full list, the sort and the requests under
 * way.
 */
const initialState: RecipesSearchState = { ...blank, all: [], activeSort: {}, running: {} }

const set = settersOf<RecipesSearchState>()

/**
 * The results and their count must change together, since the selector for found recipes cuts the
 * results off at foundCount.
 */
const setFound = (state: RecipesSearchState, recipes: RecipeCard[]) => {
  state.results = recipes
  state.foundCount = recipes.length
  state.errors = null
}

/**
 * One list for the three matchers below; a search added here gets the same handling at start,
 * success and failure.
 */
const searches = [handleSearch, handleFilter, handleRecipesFilterWithSearchTerm] as const

const recipesSearch = createSlice({
  name: 'recipesSearch',
  initialState,
  reducers: {
    setResults: (state, { payload }: PayloadAction<RecipeCard[]>) => setFound(state, payload),
    setLastQueryID: set('lastQueryID'),
    setLastIndexName: set('lastIndexName'),
    setActiveFilters: (state, { payload: { filters } }: PayloadAction<{ filters: RecipeFilters }>) => {
      state.activeFilters = filters
    },
    setActiveSort: set('activeSort'),
    setSearchTerm: set('searchTerm'),
    // Returns a new state instead of changing the draft, with the blank values laid over the old
    // ones.
    resetSearch: (state) => ({ ...state, ...blank }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleSearch.pending, (state) => {
        // A plain search drops filters and sort, a plain filter drops the term; filtering within a
        // term touches neither. These cases run before the matcher that marks the search as begun.
        state.activeFilters = {}
        state.activeSort = {}
      })
      .addCase(handleFilter.pending, (state) => {
        state.searchTerm = ''
      })
      .addCase(handleFetchFilters.pending, (state, action) => begins(state, 'options', action))
      .addCase(handleFetchFilters.fulfilled, (state, action) => {
        if (ends(state, 'options', action)) state.recipeFilterOptions = action.payload.filters
      })
      .addCase(handleFetchRecipesSearchAll.pending, (state, action) => listBegins(state, 'others', action))
      .addCase(handleFetchRecipesSearchAll.fulfilled, (state, action) => {
        const { results } = action.payload
        // The request is ended first, even when its answer is empty; an empty answer then leaves
        // the former list in place.
        if (!listEnds(state, 'others', action) || results.length === 0) return
        state.all = results
        state.errors = null
      })
      .addCase(handleFetchRecipesSearchAll.rejected, (state, action) => {
        listEnds(state, 'others', action)
      })
      .addCase(getAlgoliaRecipesByIds.fulfilled, (state, { payload: recipes }) => {
        // foundCount stays as it is: with 20 found and 2 fetched by id, the selector still shows
        // the first 20.
        if (recipes.length > 0) state.results = withCards(state.results, recipes)
      })
      .addCase(getAlgoliaRecipesByIds.rejected, (state, { payload }) => {
        state.errors = errorText(payload)
      })
      .addMatcher(isPending(...searches), (state, action) => listBegins(state, 'results', action))
      .addMatcher(isFulfilled(...searches), (state, action) => {
        // Covers the query id and index name as well, so that they always belong to the results
        // beside them.
        if (!listEnds(state, 'results', action)) return
        const { results, queryID, indexName } = action.payload
        setFound(state, results)
        state.lastQueryID = queryID ?? null
        state.lastIndexName = indexName
      })
      .addMatcher(isRejected(...searches), (state, action) => listFails(state, 'results', action))
  },
})

export const recipesSearchReducer = recipesSearch.reducer
export const {
  setResults,
  setLastQueryID,
  setLastIndexName,
  setActiveFilters,
  setActiveSort,
  setSearchTerm,
  resetSearch,
} = recipesSearch.actions
