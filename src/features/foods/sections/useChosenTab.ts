import { foodSearch } from '@/content'
import { useAppSelector } from '@/core/store'
import type { FoodDetailsTab } from './tabs'

/** The section of a food that the parent read last; only the buttons of the sections ever write it. */
export const useChosenTab = (foodId: string) =>
  useAppSelector(foodSearch.selectSelectedFoodDetailsTabById(foodId)) as FoodDetailsTab
