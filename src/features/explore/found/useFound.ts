import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import {
  exploreFoodsSearch,
  exploreUniversalSearch,
  getAlgoliaGenericSearchV2IndexName,
  type SearchedList,
  useSearchList,
} from '@/content'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { type AppDispatch, type RootState, useAppDispatch } from '@/core/store'
import { useLanguage } from '@/i18n'
import { type Finder, reportViews } from './open'

/** Asks for what a term finds, unless that is what the list has or waits for. A filtered list has less. */
const find =
  <Answer, Filters>({ selectSearch, handleSearch }: SearchedList<Answer, Filters>, term: string) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const search = selectSearch(getState())
    if (search.term !== term || Object.keys(search.filters).length > 0) void dispatch(handleSearch({ term }))
  }

const NONE = { guides: [], meals: [], articles: [] }

/** A list as far as it may stand below the term: what a failed search left behind may not. */
function shownOf<Answer>(list: ListOf<Answer>, term: string) {
  const answer = list.state === 'known' && list.newer !== 'failed' ? list.data : undefined
  const isAnswered = answer !== undefined && list.state === 'known' && !list.newer && list.search.term === term
  const hasFailed = list.state === 'failed' || (list.state === 'known' && list.newer === 'failed')
  return { answer, isAnswered, hasFailed, isSearching: !isAnswered && !hasFailed }
}

type ListOf<Answer> =
  | { state: 'loading' | 'failed' }
  | { state: 'known'; data: Answer; search: { term: string }; newer?: 'loading' | 'failed' }

/** Everything that a term finds. */
export function useFound(term: string) {
  const dispatch = useAppDispatch()
  // Before the lists are read: they ask by themselves for what nobody has asked for.
  useFocusEffect(
    useCallback(() => {
      dispatch(find(exploreFoodsSearch, term))
      dispatch(find(exploreUniversalSearch, term))
    }, [dispatch, term]),
  )
  const foodList = useSearchList(exploreFoodsSearch)
  const pageList = useSearchList(exploreUniversalSearch)
  const foods = shownOf(foodList, term)
  const pages = shownOf(pageList, term)
  const { guides, meals, articles } = pages.answer?.results ?? NONE
  const cards = { foods: foods.answer?.results ?? [], guides, meals, articles }
  const finder: Finder = {
    queryID: pages.answer?.queryID,
    indexName: getAlgoliaGenericSearchV2IndexName(useLanguage()),
  }

  const { indexName } = finder
  const seen = pages.isAnswered ? pages.answer?.results : undefined
  useEffect(() => {
    if (!seen) return
    reportViews({ indexName }, seen.guides, 'Guides Viewed')
    reportViews({ indexName }, seen.meals, 'Meals Viewed')
    reportViews({ indexName }, seen.articles, 'Articles Viewed')
  }, [seen, indexName])

  const filled = Object.values(cards).filter(({ length }) => length > 0).length
  const isFruitless = foods.isAnswered && pages.isAnswered && filled === 0
  useEffect(() => {
    if (isFruitless) logCustomEvent(BRAZE_EVENTS.ExploreTabSearchNoResults, { searchTerm: term })
  }, [isFruitless, term])

  return {
    cards,
    finder,
    /** How many of the four kinds have something. */
    filled,
    foods,
    pages,
    isFruitless,
    hasFailed: foods.hasFailed || pages.hasFailed,
    retry: () => Promise.all([foodList.retry(), pageList.retry()]),
  }
}
