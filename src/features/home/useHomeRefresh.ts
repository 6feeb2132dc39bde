import { useState } from 'react'
import { apiSlice } from '@/core/rest'
import { store } from '@/core/store'

/** What another parent may have changed since. */
const SHOWN = [
  'StagesSkills',
  'MealPlan',
  'MealPlanRecipesForHome',
  'Milestones',
  'Tracked',
  'Progress',
  'Baby',
] as const

/** Asks anew for all that the home shows, and waits until it is there or has failed. */
export function useHomeRefresh() {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = async () => {
    setIsRefreshing(true)
    store.dispatch(apiSlice.util.invalidateTags([...SHOWN]))
    await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()))
    setIsRefreshing(false)
  }
  return { isRefreshing, refresh }
}
