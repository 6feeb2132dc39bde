/*
 * Keeps the state of the guide, course, article and universal searches: term, results, error and
 * the requests under way. The thunks drive it: pending marks a request as begun and clears the
 * error, fulfilled stores the payload if listEnds agrees, and rejected goes to listFails. Setters
 * let other code put in the same values by hand, and a reset brings back the starting state. All
 * requests of a slice are tracked under the key "results".
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { listBegins, listEnds, listFails, type Searching } from '../running'
import { settersOf } from '../settersOf'
import {
  handleExploreArticlesSearch,
  handleExploreCoursesSearch,
  handleExploreGuidesSearch,
  handleExploreUniversalSearch,
} from './contentActions'
import type { ArticleCard, GuideCard } from './contentCards'
import type { UniversalSearchResult } from './contentSearches'

type Search<Results> = Searching & { searchTerm: string; results: Results }

/**
 * The slices share this one running object in their starting states. That works because reducers
 * change an Immer draft, which copies before it writes.
 */
const blank = { searchTerm: '', isFetching: false, errors: null, running: {} }

/** An error hides a list, so a list that is put in clears it. */
const setResults = <Results>(state: Search<Results>, { payload }: PayloadAction<Results>) => {
  // Leaves isFetching and running alone, so a request that is still under way may replace this
  // list when it ends.
  state.results = payload
  state.errors = null
}

/**
 * Touches no results, so the earlier list stays in the state while the new search runs.
 */
const begin = (state: Searching, action: { meta: { requestId: string } }) => {
  listBegins(state, 'results', action)
  state.errors = null
}
const fail = (state: Searching, action: Parameters<typeof listFails>[2]) => listFails(state, 'results', action)

/**
 * Builds the same slice twice, for guides and for courses. The name goes in front of the action
 * types, which gives exploreGuidesSearch/setResults and exploreCoursesSearch/setResults, so the
 * two never answer to each other's setters.
 */
const createGuidesSlice = (name: string, search: typeof handleExploreGuidesSearch) => {
  const set = settersOf<Search<GuideCard[]>>()
  const initialState: Search<GuideCard[]> = { ...blank, results: [] }
  return createSlice({
    name,
    initialState,
    reducers: {
      setResults: setResults<GuideCard[]>,
      setSearchTerm: set('searchTerm'),
      setIsFetching: set('isFetching'),
      setErrors: set('errors'),
      // Replaces the whole state, including the record of running requests.
      reset: () => initialState,
    },
    // The term of a request isn't stored here, unlike in the article and universal slices. It
    // changes through setSearchTerm alone.
    extraReducers: (builder) => {
      builder
        .addCase(search.pending, begin)
        .addCase(search.fulfilled, (state, action) => {
          // listEnds has to be called for every answer, as it also does the bookkeeping of the
          // request; its result decides whether the payload is stored.
          if (listEnds(state, 'results', action)) state.results = action.payload
        })
        .addCase(search.rejected, fail)
    },
  })
}

const guides = createGuidesSlice('exploreGuidesSearch', handleExploreGuidesSearch)
export const exploreGuidesSearchReducer = guides.reducer
/**
 * Both slices made by createGuidesSlice have the same short action names, so they are renamed on
 * export.
 */
export const {
  setResults: setExploreGuidesResults,
  setSearchTerm: setExploreGuidesSearchTerm,
  setIsFetching: setExploreGuidesIsFetching,
  setErrors: setExploreGuidesErrors,
  reset: resetExploreGuidesSearch,
} = guides.actions

const courses = createGuidesSlice('exploreCoursesSearch', handleExploreCoursesSearch)
export const exploreCoursesSearchReducer = courses.reducer
export const {
  setResults: setExploreCoursesResults,
  setSearchTerm: setExploreCoursesSearchTerm,
  setIsFetching: setExploreCoursesIsFetching,
  setErrors: setExploreCoursesErrors,
  reset: resetExploreCoursesSearch,
} = courses.actions

type ArticlesSearch = Search<ArticleCard[]> & { targetAgeGroup?: string }
const noArticles: ArticlesSearch = { ...blank, results: [] }
const setArticles = settersOf<ArticlesSearch>()

const articles = createSlice({
  name: 'exploreArticlesSearch',
  initialState: noArticles,
  reducers: {
    setExploreArticlesResults: setResults<ArticleCard[]>,
    setExploreArticlesSearchTerm: setArticles('searchTerm'),
    setExploreArticlesIsFetching: setArticles('isFetching'),
    setExploreArticlesErrors: setArticles('errors'),
    setExploreArticlesTargetAgeGroup: setArticles('targetAgeGroup'),
    resetExploreArticlesSearch: () => noArticles,
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleExploreArticlesSearch.pending, (state, action) => {
        begin(state, action)
        state.searchTerm = action.meta.arg.term
        // A search without an age group clears the one before: after a search with a group, {
        // term: 'milk' } alone leaves targetAgeGroup undefined. The state thus describes the
        // latest search that began.
        state.targetAgeGroup = action.meta.arg.targetAgeGroup
      })
      .addCase(handleExploreArticlesSearch.fulfilled, (state, action) => {
        if (listEnds(state, 'results', action)) state.results = action.payload
      })
      .addCase(handleExploreArticlesSearch.rejected, fail)
  },
})
export const exploreArticlesSearchReducer = articles.reducer
export const {
  setExploreArticlesResults,
  setExploreArticlesSearchTerm,
  setExploreArticlesIsFetching,
  setExploreArticlesErrors,
  setExploreArticlesTargetAgeGroup,
  resetExploreArticlesSearch,
} = articles.actions

/**
 * lastQueryID belongs to the results beside it. The setter for results doesn't change it, so code
 * that puts in a list by hand has to set the id as well.
 */
type UniversalSearch = Search<UniversalSearchResult['results']> & { lastQueryID: string | null }
const nothing: UniversalSearch = { ...blank, results: { guides: [], meals: [], articles: [] }, lastQueryID: null }
const setUniversal = settersOf<UniversalSearch>()

const universal = createSlice({
  name: 'exploreUniversalSearch',
  initialState: nothing,
  reducers: {
    setExploreUniversalSearchResults: setResults<UniversalSearchResult['results']>,
    setExploreUniversalSearchLastQueryID: setUniversal('lastQueryID'),
    setExploreUniversalSearchTerm: setUniversal('searchTerm'),
    setExploreUniversalSearchIsFetching: setUniversal('isFetching'),
    setExploreUniversalSearchErrors: setUniversal('errors'),
    resetExploreUniversalSearch: () => nothing,
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleExploreUniversalSearch.pending, (state, action) => {
        begin(state, action)
        state.searchTerm = action.meta.arg.term
      })
      .addCase(handleExploreUniversalSearch.fulfilled, (state, action) => {
        // Leaving early keeps results and query id together, so that neither is taken from an
        // answer that the other didn't come from.
        if (!listEnds(state, 'results', action)) return
        state.results = action.payload.results
        // An answer without a query id stores null, so the id of an earlier search can't linger.
        state.lastQueryID = action.payload.queryID ?? null
      })
      .addCase(handleExploreUniversalSearch.rejected, fail)
  },
})
export const exploreUniversalSearchReducer = universal.reducer
export const {
  setExploreUniversalSearchResults,
  setExploreUniversalSearchLastQueryID,
  setExploreUniversalSearchTerm,
  setExploreUniversalSearchIsFetching,
  setExploreUniversalSearchErrors,
  resetExploreUniversalSearch,
} = universal.actions
