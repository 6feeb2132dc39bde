import { navigate, Routes } from '@/core/navigation'

/** Both close the pages on which the skill was put together. */
export const leaveForHome = () => navigate(Routes.home)

export const leaveForPlan = () => navigate(Routes.shoppingMealPlan, { initialTab: 'mealPlan' })
