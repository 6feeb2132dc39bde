/*
 * Ties the routes of planning and shopping to their pages. Each import stands inside a function
 * handed to lazyScreen, so reading this table doesn't load the pages themselves. Four entries
 * spread the shared options and go without the tab bar and the header; the other three don't, and
 * the pages for choosing a day and for the new plan set their title through the navigation.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/** The pages bring a title and a way back of their own. */
const below = { hidesTabBar: true, hidesTabHeader: true, options: { headerShown: false } } as const

/**
 * With satisfies the table is checked against Screens but keeps its own exact type, which an
 * annotation would widen.
 */
export const screens = {
  [Routes.shoppingMealPlan]: {
    ...below,
    component: lazyScreen(() => import('./ShoppingMealPlanScreen').then((module) => module.ShoppingMealPlanScreen)),
  },
  [Routes.mealPlanExploreMoreMeals]: {
    ...below,
    component: lazyScreen(() =>
      import('./week/MealPlanExploreMoreMealsScreen').then((module) => module.MealPlanExploreMoreMealsScreen),
    ),
  },
  [Routes.shoppingListSearch]: {
    ...below,
    component: lazyScreen(() =>
      import('./adding/ShoppingListSearchScreen').then((module) => module.ShoppingListSearchScreen),
    ),
  },
  [Routes.shoppingListQuantities]: {
    ...below,
    component: lazyScreen(() =>
      import('./adding/ShoppingListQuantitiesScreen').then((module) => module.ShoppingListQuantitiesScreen),
    ),
  },
  [Routes.chooseADay]: {
    component: lazyScreen(() => import('./start/ChooseADayScreen').then((module) => module.ChooseADayScreen)),
  },
  [Routes.mealPlanNonTab]: {
    component: lazyScreen(() => import('./start/MealPlanNonTabScreen').then((module) => module.MealPlanNonTabScreen)),
  },
  [Routes.confirmMealsForShoppingList]: {
    component: lazyScreen(() =>
      import('./adding/ConfirmMealsForShoppingListScreen').then((module) => module.ConfirmMealsForShoppingListScreen),
    ),
  },
} satisfies Screens
