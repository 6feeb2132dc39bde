import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useFoodTypes } from '@/content'
import { Routes, useParams, useTabLeft } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { dropFruitlessFilters } from './actions'

/** What the foods tab does by itself when the parent comes and goes. `loadFoodPage` has to stay the same. */
export function useTabVisits(loadFoodPage: () => Promise<unknown>): void {
  /** Who opened the tab has set the filters and started the search. */
  const isPrefiltered = useParams(Routes.foods).prefiltered === true
  const dispatch = useAppDispatch()
  // At hand when the filters open.
  useFoodTypes()
  useFocusEffect(
    useCallback(() => {
      // The page of a food is one tap away: it opens at once when its code is there.
      loadFoodPage().catch(() => {})
    }, [loadFoodPage]),
  )
  useTabLeft(
    Routes.foods,
    useCallback(() => {
      if (!isPrefiltered) dispatch(dropFruitlessFilters())
    }, [dispatch, isPrefiltered]),
  )
}
