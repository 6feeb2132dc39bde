import { lazyScreen } from '@/core/navigation'

export const screens = {
  food: lazyScreen(() => import('./page/FoodNavigator').then((module) => module.FoodNavigator)),
  foodsV3: lazyScreen(() => import('./search/FoodsV3Screen').then((module) => module.FoodsV3Screen)),
  FiltersModal: lazyScreen(() => import('./search/filters/FiltersModal').then((module) => module.FiltersModal)),
}
