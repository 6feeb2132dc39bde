import { memo, useCallback } from 'react'
import { foodSearch } from '@/content'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { isMarkedAllergic } from '../../allergens'
import { useFavouriteIds, useToggleFavourite } from '../../favourites'
import { loadMore, searchAnew } from '../actions'
import { useCollapsingHeader } from '../useCollapsingHeader'
import { useFrameWidth } from '../useFrameWidth'
import type { ListedFood } from './customFoods'
import { FoodCell } from './FoodCell'
import { Grid } from './Grid'
import { MoreFoods } from './MoreFoods'
import { NoCards } from './NoCards'
import { useListedFoods } from './useListedFoods'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 8

export const FoodSearchListV3 = memo(function FoodSearchListV3() {
  const dispatch = useAppDispatch()
  const { foods, triedIds, babyAllergens } = useListedFoods()
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite('foods-search-results')
  const isRefreshing = useAppSelector(({ search }) => search.isRefreshing)
  const width = (useFrameWidth() - 48) / 2

  const onScroll = useCollapsingHeader(foods.length > FEW && !isRefreshing)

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
        isBabyAllergic={isMarkedAllergic(food, babyAllergens)}
        isFavourite={favouriteIds.has(food.id)}
        toggleFavourite={toggleFavourite}
      />
    ),
    [width, triedIds, babyAllergens, favouriteIds, toggleFavourite],
  )
  const onEndReached = useCallback(() => void dispatch(loadMore()), [dispatch])

  if (foods.length === 0) return <NoCards cardWidth={width} />
  return (
    <Grid
      items={foods}
      renderItem={renderItem}
      isRefreshing={isRefreshing}
      onRefresh={() => {
        dispatch(foodSearch.handleFetchFilters({}))
        dispatch(searchAnew())
      }}
      onEndReached={onEndReached}
      onScroll={onScroll}
      footer={<MoreFoods />}
    />
  )
})
