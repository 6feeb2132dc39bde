import { navigate, Routes } from '@/core/navigation'

/** The whole road to a page of the home tab: it closes the pages on which the skill was put together. */
export const leaveForHome = () => navigate(Routes.tabs, { screen: Routes.home, params: { screen: Routes.home } })

export const leaveForPlan = () =>
  navigate(Routes.tabs, {
    screen: Routes.home,
    params: { screen: Routes.shoppingMealPlan, params: { initialTab: 'mealPlan' } },
  })
