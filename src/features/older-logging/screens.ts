/*
 * Maps the logging routes to their screens. Each screen's module is imported by a function handed
 * to `lazyScreen`, which picks the named export out of the loaded module.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/**
 * `satisfies` checks the map against `Screens` but keeps its own narrower type, so the exact route
 * keys stay known.
 */
export const screens = {
  [Routes.trackFoodAdd]: {
    component: lazyScreen(() => import('./first/TrackFoodAddScreen').then((module) => module.TrackFoodAddScreen)),
  },
  [Routes.trackFoodAddQuick]: {
    component: lazyScreen(() => import('./TrackFoodAddQuickScreen').then((module) => module.TrackFoodAddQuickScreen)),
  },
  [Routes.trackFoodSummary]: {
    component: lazyScreen(() => import('./TrackFoodSummaryScreen').then((module) => module.TrackFoodSummaryScreen)),
  },
  [Routes.trackFoodUpdate]: {
    // A way back to one log doesn't end in another.
    getId: ({ params }: { params?: { logId?: string } }) => params?.logId,
    component: lazyScreen(() => import('./TrackFoodUpdateScreen').then((module) => module.TrackFoodUpdateScreen)),
  },
  [Routes.trackAllFoodsInRecipe]: {
    component: lazyScreen(() => import('./TrackFoodsRecipeScreen').then((module) => module.TrackFoodsRecipeScreen)),
  },
} satisfies Screens
