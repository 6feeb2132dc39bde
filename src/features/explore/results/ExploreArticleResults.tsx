/*
 * Shows the articles that the shared article search has found. The term and filters are read from
 * the store and the answer from useSearchList; ResultsPage turns them into loading, failure, chips
 * and cards. Removing a chip dispatches the search again with the same term and the filters that
 * are left, and the new answer comes back through the same hook.
 */
import { useCallback, useEffect } from 'react'
import { type ArticleCard, type ArticleFilters, exploreArticlesSearch, useSearchList } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { FoundArticle } from '../found/cards'
import { openArticle, reportViews } from '../found/open'
import { chipsOf } from './chips'
import { ResultsPage, useCardWidth } from './ResultsPage'

const HEIGHT = 218

export function ExploreArticleResults() {
  const { fromScreen } = useParams(Routes.exploreArticleResults)
  const dispatch = useAppDispatch()
  const { term, filters } = useAppSelector(exploreArticlesSearch.selectSearch)
  const list = useSearchList(exploreArticlesSearch)
  const width = useCardWidth()
  const found = list.state === 'known' ? list.data : undefined
  // Nothing is reported while the list is loading or has failed, and drawing the page again with
  // the same answer doesn't report it twice.
  useEffect(() => {
    if (found) reportViews(found, found.results, 'Articles Viewed')
  }, [found])
  // indexOf compares by identity, so the card must be the very object from found.results; a copy
  // would give -1 as its position.
  const renderCard = useCallback(
    (article: ArticleCard) => (
      <FoundArticle
        article={article}
        width={width}
        height={HEIGHT}
        onPress={() => found && openArticle(article, found, found.results.indexOf(article))}
      />
    ),
    [width, found],
  )
  return (
    <ResultsPage
      title={translate('explore.articles')}
      list={list}
      cards={found?.results ?? []}
      renderCard={renderCard}
      chips={chipsOf<ArticleFilters>(filters, ['targetAgeGroup'])}
      onFilter={(left) => void dispatch(exploreArticlesSearch.handleSearch({ term, filters: left }))}
      isFromHome={Boolean(fromScreen)}
    />
  )
}
