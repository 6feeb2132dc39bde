/*
 * Maps the progress routes to screens that are loaded on demand. Each import sits inside a
 * function, so a page's module isn't fetched when this map is read, and the `then` picks the named
 * export out of it. The shared options are spread first, so an entry can override them.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/** The pages bring a title and a way back of their own. */
const below = { hidesTabBar: true, hidesTabHeader: true } as const

/**
 * `satisfies` checks the map against Screens while the exact route keys stay in its type.
 */
export const screens = {
  [Routes.progress]: {
    ...below,
    component: lazyScreen(() => import('./overview/ProgressScreen').then((module) => module.ProgressScreen)),
  },
  [Routes.milestones]: {
    ...below,
    component: lazyScreen(() => import('./badges/MilestonesScreen').then((module) => module.MilestonesScreen)),
  },
  [Routes.triedFoods]: {
    ...below,
    component: lazyScreen(() => import('./foods/TriedFoodsScreen').then((module) => module.TriedFoodsScreen)),
  },
  [Routes.mealsCooked]: {
    ...below,
    component: lazyScreen(() => import('./meals/MealsCookedScreen').then((module) => module.MealsCookedScreen)),
  },
  [Routes.allergensIntroduced]: {
    ...below,
    component: lazyScreen(() =>
      import('./foods/AllergensIntroducedScreen').then((module) => module.AllergensIntroducedScreen),
    ),
  },
} satisfies Screens
