import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.shoppingMealPlan]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.mealPlanExploreMoreMeals]: {
    component: PlainScreen,
    hidesTabBar: true,
    hidesTabHeader: true,
    options: { headerShown: false },
  },
  [Routes.shoppingListSearch]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.shoppingListQuantities]: { component: PlainScreen },
  [Routes.chooseADay]: { component: PlainScreen },
  [Routes.mealPlanNonTab]: { component: PlainScreen },
  [Routes.confirmMealsForShoppingList]: { component: PlainScreen },
} satisfies Screens
