/*
 * Gathers what a card shows beyond the food itself, which is whether it was tried, the reaction to
 * it and its heart, and packs all of it into one function that the grid calls for a card. A change
 * in one of these sources makes a new `renderItem`, so the grid can tell that its cards are out of
 * date; as long as none changes, the function stays the same.
 */
import { memo, useCallback, useMemo } from 'react'
import { useReactionMarks } from '@/common/babies'
import { useFavouriteIds, useToggleFavourite } from '@/common/favourites'
import { tellIfRefused } from '@/common/tellIfRefused'
import { answerOnly, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { useFoodsTabContext } from '../FoodsTabContext'
import type { ListedFood } from './customFoods'
import { FoodCell } from './FoodCell'
import { FoodGrid } from './FoodGrid'
import { useListedFoods } from './useListedFoods'

/**
 * Without an active baby nothing is asked and the set is empty. After a switch to another baby
 * `currentData` is undefined until that baby's own progress is there, so the tried foods of the
 * one before aren't shown.
 */
function useTriedIds(): ReadonlySet<string> {
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: progress } = useGetProgressQuery({ babyId }, { ...answerOnly(), skip: !babyId })
  return useMemo(() => new Set(progress?.triedFoodIds), [progress])
}

export const FoodSearchListV3 = memo(function FoodSearchListV3() {
  const listed = useListedFoods()
  const triedIds = useTriedIds()
  const { markOfFood } = useReactionMarks()
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite('foods-search-results')
  // Half of what 48 points of margins and gap leave: a frame of 390 gives cards of 171.
  const width = (useFrameWidth() - 48) / 2

  const toggleFavourite = useCallback(
    async (food: ListedFood, isFavourite: boolean) => {
      const isSaved = await toggle(food, isFavourite)
      tellIfRefused(isSaved, `heart ${food.id}`)
    },
    [toggle],
  )
  const renderItem = useCallback(
    (food: ListedFood) => (
      <FoodCell
        food={food}
        width={width}
        isTried={triedIds.has(food.id)}
        reaction={markOfFood(food)}
        isFavourite={favouriteIds.has(food.id)}
        toggleFavourite={toggleFavourite}
      />
    ),
    [width, triedIds, markOfFood, favouriteIds, toggleFavourite],
  )
  return <FoodGrid listed={listed} cardWidth={width} renderItem={renderItem} tabHeader={useFoodsTabContext()} />
})
