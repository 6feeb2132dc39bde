import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { foodSearch } from '@/content'
import { Routes, useNavigation } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { dropFruitlessFilters, fillList, isBare, isFiltered, searchAnew } from './actions'

/** What the foods tab does by itself when the parent comes and goes. */
export function useTabVisits(): void {
  const { params } = useRoute<RouteProp<{ foods?: { prefiltered?: boolean } }>>()
  /** Who opened the tab has set the filters and started the search. */
  const isPrefiltered = params?.prefiltered === true
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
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
      import('../page/FoodNavigator').catch(() => {})
    }, [dispatch]),
  )
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        // The filters and the pages of foods lie over the tab; the parent comes back from them.
        const tabs = navigation.getState()
        const hasLeft = tabs?.routes[tabs.index]?.name !== Routes.foods
        if (hasLeft && !isPrefiltered) dispatch(dropFruitlessFilters())
      }),
    [dispatch, navigation, isPrefiltered],
  )
}
