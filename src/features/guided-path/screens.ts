/*
 * Ties this feature's route names to their screens and to the settings that some of them need.
 * Each component is a `lazyScreen` around a dynamic import, so a screen's module is asked for when
 * that function runs and not when this table is read. `FoodSelectionSecondaryHeader` is imported
 * directly, because it is handed over as an option and not as a lazy screen.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'
import { FoodSelectionSecondaryHeader } from './add-foods/FoodSelectionHeader'

/**
 * `satisfies` checks the entries against `Screens` yet keeps the exact keys in the type. Each
 * `then` picks a named export, so renaming a screen means changing its entry too.
 * `SortModalAllergens` is keyed by a plain name instead of a `Routes` member, so a change in
 * `Routes` does not carry over to it.
 */
export const screens = {
  [Routes.skillAllergens]: {
    component: lazyScreen(() =>
      import('./allergen-check/SkillAllergensScreen').then((module) => module.SkillAllergensScreen),
    ),
    hidesTabBar: true,
    initialParams: { mode: 'create' },
  },
  [Routes.allergensV3]: {
    component: lazyScreen(() => import('./allergens/AllergensV3Screen').then((module) => module.AllergensV3Screen)),
    hidesTabBar: true,
    hidesTabHeader: true,
  },
  [Routes.addFoods]: {
    component: lazyScreen(() => import('./add-foods/AddFoodsScreen').then((module) => module.AddFoodsScreen)),
  },
  [Routes.addFoodsExploreMore]: {
    component: lazyScreen(() =>
      import('./add-foods/AddFoodsExploreMoreScreen').then((module) => module.AddFoodsExploreMoreScreen),
    ),
    options: { header: FoodSelectionSecondaryHeader },
  },
  [Routes.generatingMeals]: {
    component: lazyScreen(() => import('./meals/GeneratingMealsScreen').then((module) => module.GeneratingMealsScreen)),
    options: { headerShown: false },
  },
  [Routes.confirmMeals]: {
    component: lazyScreen(() => import('./meals/ConfirmMealsScreen').then((module) => module.ConfirmMealsScreen)),
  },
  [Routes.myFoodsAndMeals]: {
    component: lazyScreen(() =>
      import('./my-foods-and-meals/MyFoodsAndMealsScreen').then((module) => module.MyFoodsAndMealsScreen),
    ),
  },
  [Routes.V3OrvantaIntroducedCompleted]: {
    component: lazyScreen(() =>
      import('./completed/V3OrvantaIntroducedCompletedScreen').then(
        (module) => module.V3OrvantaIntroducedCompletedScreen,
      ),
    ),
  },
  [Routes.orvantaCompletedItem]: {
    component: lazyScreen(() =>
      import('./completed/OrvantaItemCompletedScreen').then((module) => module.OrvantaItemCompletedScreen),
    ),
  },
  [Routes.orvantaIntroducedCompleted]: {
    component: lazyScreen(() =>
      import('./completed/OrvantaIntroducedCompletedScreen').then((module) => module.OrvantaIntroducedCompletedScreen),
    ),
  },
  SortModalAllergens: {
    component: lazyScreen(() => import('./allergens/SortModalAllergens').then((module) => module.SortModalAllergens)),
  },
  [Routes.migrationLoading]: {
    component: lazyScreen(() =>
      import('./migration/MigrationLoadingScreen').then((module) => module.MigrationLoadingScreen),
    ),
  },
} satisfies Screens
