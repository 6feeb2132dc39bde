/*
 * Shows the foods that the shared food search has found, with chips for the filters in force and a
 * button that opens the filter page. Term and filters live in the store, so a removed chip
 * dispatches a new search and the page follows the answer. Reaching the end of the grid dispatches
 * loadMore.
 */
import { useCallback } from 'react'
import { AllergiesNotKnown } from '@/common/babies'
import { exploreFoodsSearch, type FoodSearchFilters, useSearchList } from '@/content'
import { navigate } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { FoodCard } from '@/model/records'
import { FoundFood } from '../found/cards'
import { chipsOf } from './chips'
import { ResultsPage, useCardWidth } from './ResultsPage'

const { handleSearch, loadMore, selectSearch } = exploreFoodsSearch

/**
 * Chips appear in this order. A filter that isn't listed, such as orderKey, gets no chip and stays
 * in force when a chip is removed.
 */
const FILTERS = ['age', 'food_type', 'ex_allergens', 'tried', 'ironRich', 'poopFriendly'] as const

export function ExploreFoodResults() {
  const dispatch = useAppDispatch()
  const { term, filters } = useAppSelector(selectSearch)
  const list = useSearchList(exploreFoodsSearch)
  const width = useCardWidth()
  // Depends on the width alone, so cards already shown needn't be drawn again when further results
  // arrive.
  const renderCard = useCallback((food: FoodCard) => <FoundFood food={food} width={width} />, [width])
  const onEndReached = useCallback(() => void dispatch(loadMore()), [dispatch])
  return (
    <ResultsPage
      title={translate('common.foods')}
      list={list}
      cards={list.state === 'known' ? list.data.results : []}
      renderCard={renderCard}
      chips={chipsOf<FoodSearchFilters>(filters, FILTERS)}
      onFilter={(left) => void dispatch(handleSearch({ term, filters: left }))}
      onFiltersPress={() => navigate('FiltersModal', { isExploreTab: true })}
      onEndReached={onEndReached}
      note={<AllergiesNotKnown />}
    />
  )
}
