/*
 * Shows the favourite foods of the active baby as tiles, straight from the query's answer.
 */
import { useMemo } from 'react'
import { dataOf, known, useGetFavouritesFoodsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { FoodTiles } from './FoodTiles'

/** The baby's favourite foods; a press on a heart takes one away. */
export function TrackerFavouritesScreen() {
  const answer = useGetFavouritesFoodsQuery(useAppSelector(selectActiveBabyId))
  const favourites = known(answer)
  const all = dataOf(favourites)?.foods
  // A food may come without a title, and gets an empty one here because the tiles take a title as
  // given.
  const foods = useMemo(
    () => (all ?? []).map((food) => ({ id: food.id, food: { ...food, title: food.title ?? '' } })),
    [all],
  )
  return <FoodTiles answer={favourites} foods={foods} onRefresh={answer.refetch} />
}
