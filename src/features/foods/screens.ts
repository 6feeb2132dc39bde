import { byExperience } from '@/common/byExperience'
import { PlainScreen } from '@/common/PlainScreen'
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.foods]: {
    component: byExperience(
      lazyScreen(() => import('./search/FoodsV3Screen').then((module) => module.FoodsV3Screen)),
      PlainScreen,
    ),
  },
  [Routes.foodDetails]: {
    component: lazyScreen(() => import('./page/FoodDetailsScreenV3').then((module) => module.FoodDetailsScreenV3)),
  },
  [Routes.foodWarning]: {
    component: lazyScreen(() => import('./warning/FoodWarningScreen').then((module) => module.FoodWarningScreen)),
  },
  FiltersModal: {
    component: lazyScreen(() => import('./search/filters/FiltersModal').then((module) => module.FiltersModal)),
  },
} satisfies Screens
