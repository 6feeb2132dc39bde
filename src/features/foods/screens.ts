/*
 * Ties the routes of the foods feature to their screens. Each screen sits behind a dynamic import
 * that picks its named export, so its module is not loaded along with this table.
 */
import { byExperience } from '@/common/byExperience'
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/**
 * Where byExperience is used, the V3 screen comes first and the older one second. Routes with a
 * single component show the same screen in both experiences.
 */
export const screens = {
  [Routes.foods]: {
    component: byExperience(
      lazyScreen(() => import('./search/FoodsV3Screen').then((module) => module.FoodsV3Screen)),
      lazyScreen(() => import('./search/older/FoodsScreen').then((module) => module.FoodsScreen)),
    ),
  },
  [Routes.foodDetails]: {
    component: byExperience(
      lazyScreen(() => import('./page/FoodDetailsScreenV3').then((module) => module.FoodDetailsScreenV3)),
      lazyScreen(() => import('./page/older/FoodDetailsScreen').then((module) => module.FoodDetailsScreen)),
    ),
  },
  [Routes.foodOtherDetails]: {
    component: lazyScreen(() =>
      import('./page/older/FoodOtherDetailsScreen').then((module) => module.FoodOtherDetailsScreen),
    ),
  },
  [Routes.foodWarning]: {
    component: lazyScreen(() => import('./warning/FoodWarningScreen').then((module) => module.FoodWarningScreen)),
  },
  FiltersModal: {
    component: lazyScreen(() => import('./search/filters/FiltersModal').then((module) => module.FiltersModal)),
  },
} satisfies Screens
