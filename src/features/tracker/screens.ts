/*
 * Maps each route of the tracker to the component that draws it. The screens stand behind
 * `import()` calls inside functions, so a module is asked for when its function is called and not
 * when this map is read. Each `then` picks the named export that is the screen, as several modules
 * here export more than one.
 */
import { byExperience } from '@/common/byExperience'
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/**
 * Two modules are named `SelectDateScreen`: the one under `wizards` serves the three V3 date
 * routes with three exports, the one under `older` serves `Routes.selectDate`. Mixing up the paths
 * would pair a route with the other experience's steps. `Routes.tracker` is the one entry with two
 * components, the V3 navigator first and the older one second. `satisfies` checks the map against
 * `Screens` while the type keeps the exact keys. The import paths are written out in full because
 * the bundler has to find them without running the code.
 */
export const screens = {
  [Routes.tracker]: {
    component: byExperience(
      lazyScreen(() => import('./frame/TrackerTopTabNavigatorV3').then((module) => module.TrackerTopTabNavigatorV3)),
      lazyScreen(() => import('./older/TrackerTopTabNavigator').then((module) => module.TrackerTopTabNavigator)),
    ),
  },
  [Routes.foodLog]: {
    component: lazyScreen(() => import('./older/food-log/FoodLogPage').then((module) => module.FoodLogPage)),
  },
  [Routes.trackerSelectDateV3]: {
    component: lazyScreen(() =>
      import('./wizards/SelectDateScreen').then((module) => module.TrackerSelectDateScreenV3),
    ),
  },
  [Routes.trackerSelectFoodsV3]: {
    component: lazyScreen(() =>
      import('./wizards/TrackerSelectFoodsScreenV3').then((module) => module.TrackerSelectFoodsScreenV3),
    ),
  },
  [Routes.trackerConfirmFoodsV3]: {
    component: lazyScreen(() =>
      import('./wizards/TrackerConfirmFoodsScreenV3').then((module) => module.TrackerConfirmFoodsScreenV3),
    ),
  },
  [Routes.trackerSelectDateMealV3]: {
    component: lazyScreen(() =>
      import('./wizards/SelectDateScreen').then((module) => module.TrackerSelectDateMealScreenV3),
    ),
  },
  [Routes.trackerSelectMealsV3]: {
    component: lazyScreen(() =>
      import('./wizards/TrackerSelectMealsScreenV3').then((module) => module.TrackerSelectMealsScreenV3),
    ),
  },
  [Routes.trackerConfirmMealV3]: {
    component: lazyScreen(() =>
      import('./wizards/TrackerConfirmMealScreenV3').then((module) => module.TrackerConfirmMealScreenV3),
    ),
  },
  [Routes.trackerSelectDateNoteV3]: {
    component: lazyScreen(() =>
      import('./wizards/SelectDateScreen').then((module) => module.TrackerSelectDateNoteScreenV3),
    ),
  },
  [Routes.trackerAddNoteV3]: {
    component: lazyScreen(() =>
      import('./wizards/TrackerAddNoteScreenV3').then((module) => module.TrackerAddNoteScreenV3),
    ),
  },
  [Routes.recipeAllergenReaction]: {
    component: lazyScreen(() =>
      import('@/common/reactions/RecipeAllergenReactionScreen').then((module) => module.RecipeAllergenReactionScreen),
    ),
  },
  [Routes.logRecipeAddFoods]: {
    component: lazyScreen(() =>
      import('@/common/logging/LogRecipeAddFoodsScreen').then((module) => module.LogRecipeAddFoodsScreen),
    ),
  },
  [Routes.reactionsModal]: {
    component: lazyScreen(() => import('@/common/reactions/ReactionsModal').then((module) => module.ReactionsModal)),
  },
  [Routes.selectDate]: {
    component: lazyScreen(() => import('./older/SelectDateScreen').then((module) => module.SelectDateScreen)),
  },
  [Routes.selectFoods]: {
    component: lazyScreen(() => import('./older/SelectFoodsScreen').then((module) => module.SelectFoodsScreen)),
  },
  [Routes.trackerPreview]: {
    component: lazyScreen(() => import('./older/TrackerPreviewScreen').then((module) => module.TrackerPreviewScreen)),
  },
} satisfies Screens
