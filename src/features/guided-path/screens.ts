import { PlainScreen } from '@/common/PlainScreen'
import { lazyScreen, Routes, type Screens } from '@/core/navigation'
import { SkillAllergensHeader } from './SkillAllergensHeader'

export const screens = {
  [Routes.skillAllergens]: {
    component: PlainScreen,
    hidesTabBar: true,
    initialParams: { mode: 'create' },
    options: { headerShown: true, header: SkillAllergensHeader },
  },
  [Routes.allergensV3]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.addFoods]: { component: PlainScreen },
  [Routes.addFoodsExploreMore]: { component: PlainScreen },
  [Routes.generatingMeals]: { component: PlainScreen, options: { headerShown: false } },
  [Routes.confirmMeals]: { component: PlainScreen },
  [Routes.myFoodsAndMeals]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.myAllergens]: { component: PlainScreen },
  [Routes.V3OrvantaIntroducedCompleted]: {
    component: lazyScreen(() =>
      import('./completed/V3OrvantaIntroducedCompletedScreen').then(
        (module) => module.V3OrvantaIntroducedCompletedScreen,
      ),
    ),
  },
  [Routes.orvantaCompletedItem]: { component: PlainScreen },
  [Routes.orvantaIntroducedCompleted]: { component: PlainScreen },
  SortModalAllergens: { component: PlainScreen },
  [Routes.migrationLoading]: {
    component: lazyScreen(() =>
      import('./migration/MigrationLoadingScreen').then((module) => module.MigrationLoadingScreen),
    ),
  },
} satisfies Screens
