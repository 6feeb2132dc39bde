/*
 * Turns one row of the common search into a list of its own. Each thunk takes its kind out of the
 * universal search's answer, puts it into the matching list with `setFound` and only then
 * navigates, so the results are in the store before the screen opens. As long as the universal
 * search has no answer, nothing happens, not even the navigation.
 */
import {
  exploreArticlesSearch,
  exploreGuidesSearch,
  exploreMealsSearch,
  exploreUniversalSearch,
  getAlgoliaGenericSearchV2IndexName,
} from '@/content'
import { navigate, Routes } from '@/core/navigation'
import type { AppDispatch, RootState } from '@/core/store'

type Thunk = (dispatch: AppDispatch, getState: () => RootState) => void

/** What the common search found, with what tells the vendor which search that was. */
function found(state: RootState) {
  const list = exploreUniversalSearch.selectList(state)
  if (list.state !== 'known') return undefined
  const { results, queryID } = list.data
  // The language is the one kept with the search, not the current setting, so the index name fits
  // the search that gave these results.
  const indexName = getAlgoliaGenericSearchV2IndexName(list.search.language)
  // The term is kept, but the new list starts without filters.
  return { results, search: { ...list.search, filters: {} }, finder: { queryID, indexName } }
}

// Each list begins with what the parent has just seen of it.

export const viewAllGuides: Thunk = (dispatch, getState) => {
  const all = found(getState())
  if (!all) return
  dispatch(exploreGuidesSearch.setFound({ search: all.search, answer: { results: all.results.guides, ...all.finder } }))
  navigate(Routes.exploreGuideResults)
}

export const viewAllMeals: Thunk = (dispatch, getState) => {
  const all = found(getState())
  if (!all) return
  dispatch(exploreMealsSearch.setFound({ search: all.search, answer: { results: all.results.meals, ...all.finder } }))
  navigate(Routes.exploreMealResults)
}

export const viewAllArticles: Thunk = (dispatch, getState) => {
  const all = found(getState())
  if (!all) return
  const answer = { results: all.results.articles, ...all.finder }
  dispatch(exploreArticlesSearch.setFound({ search: all.search, answer }))
  navigate(Routes.exploreArticleResults)
}
