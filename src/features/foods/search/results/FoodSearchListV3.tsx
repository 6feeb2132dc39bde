import { memo, useCallback } from 'react'
import { AllergiesNotKnown } from '@/common/babies'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { useFavouriteIds, useToggleFavourite } from '@/common/favourites'
import { foodSearch } from '@/content'
import { useFoodsScroll } from '@/core/navigation'
import { dataOf } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate } from '@/i18n'
import { isMarkedAllergic } from '@/model/allergens'
import { CustomToast, NextPage, RetryStrip } from '@/ui'
import { Grid } from '@/ui/grid/Grid'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { refreshFoods } from '../actions'
import { useFoodsTabContext } from '../FoodsTabContext'
import type { ListedFood } from './customFoods'
import { FoodCell } from './FoodCell'
import { NoCards } from './NoCards'
import { useListedFoods } from './useListedFoods'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 8

export const FoodSearchListV3 = memo(function FoodSearchListV3() {
  const dispatch = useAppDispatch()
  const { list, foods, triedIds, allergies } = useListedFoods()
  const reactsTo = dataOf(allergies)
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite('foods-search-results')
  const newer = list.state === 'known' ? list.newer : undefined
  const isRefreshing = newer === 'loading'
  const width = (useFrameWidth() - 48) / 2

  const onScroll = useCollapsingHeader(
    useFoodsTabContext(),
    useFoodsScroll().scrollY,
    foods.length > FEW && !isRefreshing,
  )

  const toggleFavourite = useCallback(
    async (food: ListedFood, isFavourite: boolean) => {
      const isSaved = await toggle(food, isFavourite)
      if (!isSaved) CustomToast.show({ type: 'error', text1: translate('library.errorTitle') })
    },
    [toggle],
  )
  const renderItem = useCallback(
    (food: ListedFood) => (
      <FoodCell
        food={food}
        width={width}
        isTried={triedIds.has(food.id)}
        isBabyAllergic={isMarkedAllergic(food, reactsTo)}
        isFavourite={favouriteIds.has(food.id)}
        toggleFavourite={toggleFavourite}
      />
    ),
    [width, triedIds, reactsTo, favouriteIds, toggleFavourite],
  )
  const onEndReached = useCallback(() => void dispatch(foodSearch.loadMore()), [dispatch])

  if (list.state !== 'known' || foods.length === 0) return <NoCards list={list} cardWidth={width} />
  return (
    <>
      {newer === 'failed' && <RetryStrip text={translate('search.notSearched')} onRetry={list.retry} />}
      <AllergiesNotKnown allergies={allergies} />
      <Grid
        items={foods}
        renderItem={renderItem}
        isRefreshing={isRefreshing}
        onRefresh={() => void dispatch(refreshFoods())}
        onEndReached={onEndReached}
        onScroll={onScroll}
        footer={<NextPage page={list.more} onRetry={list.retry} />}
      />
    </>
  )
})
