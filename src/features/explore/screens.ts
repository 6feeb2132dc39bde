/*
 * Maps the routes of the explore tab to their screens. Each component is wrapped in lazyScreen
 * with a function that imports its module, so the module isn't loaded by this table itself. The
 * result pages hide the tab's header, since they draw a title row of their own.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

/**
 * Guides and courses live in one module, so both routes share this import and pick their own
 * component from it.
 */
const guides = () => import('./results/ExploreGuideResults')

export const screens = {
  [Routes.explore]: {
    component: lazyScreen(() => import('./search/ExploreScreen').then((module) => module.ExploreScreen)),
  },
  [Routes.exploreFoodResults]: {
    component: lazyScreen(() => import('./results/ExploreFoodResults').then((module) => module.ExploreFoodResults)),
    hidesTabHeader: true,
  },
  [Routes.exploreGuideResults]: {
    component: lazyScreen(() => guides().then((module) => module.ExploreGuideResults)),
    hidesTabHeader: true,
  },
  [Routes.exploreCourseResults]: {
    component: lazyScreen(() => guides().then((module) => module.ExploreCourseResults)),
    hidesTabHeader: true,
  },
  [Routes.exploreMealResults]: {
    component: lazyScreen(() => import('./results/ExploreMealsResults').then((module) => module.ExploreMealsResults)),
    hidesTabHeader: true,
  },
  [Routes.exploreArticleResults]: {
    component: lazyScreen(() =>
      import('./results/ExploreArticleResults').then((module) => module.ExploreArticleResults),
    ),
    hidesTabHeader: true,
  },
} satisfies Screens
