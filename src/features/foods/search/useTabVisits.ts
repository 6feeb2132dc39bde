import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { foodSearch } from '@/content'
import { Routes, useParams, useTabLeft } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { dropFruitlessFilters, fillList, isBare, isFiltered, searchAnew } from './actions'

/** What the foods tab does by itself when the parent comes and goes. */
export function useTabVisits(): void {
  /** Who opened the tab has set the filters and started the search. */
  const isPrefiltered = useParams(Routes.foods).prefiltered === true
  const dispatch = useAppDispatch()
  const needsFoods = useAppSelector(({ search, ui }) => isBare(search) && !isFiltered(search) && !ui.isOffline)

  useFocusEffect(
    useCallback(() => {
      if (needsFoods) dispatch(fillList())
    }, [dispatch, needsFoods]),
  )
  const isOutdated = useAppSelector(foodSearch.isTriedListOutdated)
  useFocusEffect(
    useCallback(() => {
      if (isOutdated) void dispatch(searchAnew())
    }, [dispatch, isOutdated]),
  )
  useFocusEffect(
    useCallback(() => {
      dispatch(foodSearch.handleFetchFilters({}))
      // The page of a food is one tap away: it opens at once when its code is there.
      import('../page/FoodDetailsScreenV3').catch(() => {})
    }, [dispatch]),
  )
  useTabLeft(
    Routes.foods,
    useCallback(() => {
      if (!isPrefiltered) dispatch(dropFruitlessFilters())
    }, [dispatch, isPrefiltered]),
  )
}
