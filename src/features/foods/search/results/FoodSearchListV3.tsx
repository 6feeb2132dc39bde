import { memo, useCallback } from 'react'
import { AllergiesNotKnown } from '@/common/babies'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { useFavouriteIds, useToggleFavourite } from '@/common/favourites'
import { foodSearch } from '@/content'
import { useFoodsScroll } from '@/core/navigation'
import { dataOf } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { isMarkedAllergic } from '@/model/allergens'
import { CustomToast } from '@/ui'
import { Grid } from '@/ui/grid/Grid'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { loadMore, searchAnew } from '../actions'
import { useFoodsTabContext } from '../FoodsTabContext'
import type { ListedFood } from './customFoods'
import { FoodCell } from './FoodCell'
import { MoreFoods } from './MoreFoods'
import { NoCards } from './NoCards'
import { useListedFoods } from './useListedFoods'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 8

export const FoodSearchListV3 = memo(function FoodSearchListV3() {
  const dispatch = useAppDispatch()
  const { foods, triedIds, allergies } = useListedFoods()
  const reactsTo = dataOf(allergies)
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite('foods-search-results')
  const isRefreshing = useAppSelector(({ search }) => search.isRefreshing)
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
  const onEndReached = useCallback(() => void dispatch(loadMore()), [dispatch])

  if (foods.length === 0) return <NoCards cardWidth={width} />
  return (
    <>
      <AllergiesNotKnown allergies={allergies} />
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
    </>
  )
})
