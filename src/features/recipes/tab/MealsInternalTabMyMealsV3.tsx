import { useEffect } from 'react'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { MealListsV3 } from '../lists/MealListsV3'
import { forgetSearch } from './actions'

/** The parent's own lists. Whoever comes here has done with the last search. */
export function MealsInternalTabMyMealsV3() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(forgetSearch())
  }, [dispatch])
  return <MealListsV3 activeBabyId={useAppSelector(selectActiveBabyId)} />
}
