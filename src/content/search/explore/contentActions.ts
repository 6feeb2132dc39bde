/*
 * Holds the thunks that run the content searches; the slices of these searches listen to their
 * pending, fulfilled and rejected actions. Each one takes the language from the state when it
 * starts, so callers pass a term and, for articles, perhaps an age group.
 */
import { cachedSearchApi, fromCache } from '../cache'
import { keepRecipeCards } from '../cards'
import { createRequest, type SearchRequest } from '../createRequest'
import { searchLanguage } from '../language'
import type { ArticleCard, GuideCard } from './contentCards'
import { apiArticlesSearchAlgolia, apiGuidesSearchAlgolia, type UniversalSearchResult } from './contentSearches'

/**
 * Guides and courses run the same search under different action types, which is what keeps the
 * answer of one out of the state of the other.
 */
const guidesAs = (type: string): SearchRequest<GuideCard[], { term: string }> =>
  createRequest(type, ({ term }, { getState }) => apiGuidesSearchAlgolia({ term, locale: searchLanguage(getState()) }))

export const handleExploreGuidesSearch = guidesAs('exploreGuidesSearch/handleSearch')
/** Courses are guides; only the screens that list them differ. */
export const handleExploreCoursesSearch = guidesAs('exploreCoursesSearch/handleSearch')

export const handleExploreArticlesSearch = createRequest<ArticleCard[], { term: string; targetAgeGroup?: string }>(
  'exploreArticlesSearch/handleSearch',
  (search, { getState }) => apiArticlesSearchAlgolia({ ...search, locale: searchLanguage(getState()) }),
)

/** Guides, recipes and articles in one search. */
export const handleExploreUniversalSearch = createRequest<UniversalSearchResult, { term: string }>(
  'exploreUniversalSearch/search',
  async ({ term }, { dispatch, getState }) => {
    // Read once before the wait, so that the search and the filing of its recipes use the same
    // language.
    const language = searchLanguage(getState())
    const request = cachedSearchApi.endpoints.universalSearch.initiate({ term, locale: language }, { subscribe: false })
    const found = await fromCache(dispatch(request))
    dispatch(keepRecipeCards({ language, cards: found.results.meals }))
    return found
  },
)
