/*
 * Defines the searched lists of guides, courses, articles and all of these with recipes. Each list
 * hands createSearchList its name, a selector for its own part of the state and an ask function
 * that fetches an answer. Guides, courses and articles ask the content index directly, while the
 * universal search goes through the shared cache and also leaves its recipes in the store of
 * cards.
 */
import type { RootState } from '@/core/store'
import { cachedSearchApi, fromCache } from '../cache'
import { keepRecipeCards } from '../cards'
import { createSearchList, type SearchedList } from '../lists/createSearchList'
import type { SearchList } from '../lists/list'
import type { ArticleCard, GuideCard } from './contentCards'
import { apiArticlesSearchAlgolia, apiGuidesSearchAlgolia, type UniversalSearchResult } from './contentSearches'

/** Those taken over from the universal search keep what its events need. */
export type FoundCards<Card> = { results: Card[]; queryID?: string; indexName?: string }

/**
 * Has no keys, for lists that are searched by term and language alone.
 */
type NoFilters = Record<never, never>
export type ArticleFilters = { targetAgeGroup: string }

export type GuideList = SearchList<FoundCards<GuideCard>, NoFilters>
export type ArticleList = SearchList<FoundCards<ArticleCard>, ArticleFilters>
export type UniversalList = SearchList<UniversalSearchResult, NoFilters>

const createGuideList = (
  name: string,
  select: (state: RootState) => GuideList,
): SearchedList<FoundCards<GuideCard>, NoFilters> =>
  createSearchList({
    name,
    select,
    ask: async ({ term, language }) => ({ results: await apiGuidesSearchAlgolia({ term, locale: language }) }),
  })

export const exploreGuidesSearch = createGuideList('exploreGuidesSearch', (state) => state.exploreGuidesSearch)
/** Courses are guides; only the screens that list them differ. */
export const exploreCoursesSearch = createGuideList('exploreCoursesSearch', (state) => state.exploreCoursesSearch)

export const exploreArticlesSearch: SearchedList<FoundCards<ArticleCard>, ArticleFilters> = createSearchList({
  name: 'exploreArticlesSearch',
  select: ({ exploreArticlesSearch }) => exploreArticlesSearch,
  ask: async ({ term, filters, language }) => ({
    results: await apiArticlesSearchAlgolia({ term, ...filters, locale: language }),
  }),
})

/** Guides, recipes and articles in one search. */
export const exploreUniversalSearch: SearchedList<UniversalSearchResult, NoFilters> = createSearchList({
  name: 'exploreUniversalSearch',
  select: ({ exploreUniversalSearch }) => exploreUniversalSearch,
  async ask({ term, language }, { dispatch }) {
    // With subscribe set to false the request doesn't hold on to its cache entry, so there is
    // nothing to unsubscribe from afterwards.
    const request = cachedSearchApi.endpoints.universalSearch.initiate({ term, locale: language }, { subscribe: false })
    const found = await fromCache(dispatch(request))
    // Runs for an answer from the cache too. The cards are filed under the language that was asked
    // for, so a switch of language while the request runs can't put Spanish recipes among the
    // English ones.
    dispatch(keepRecipeCards({ language, cards: found.results.meals }))
    return found
  },
})
