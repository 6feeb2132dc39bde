import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.explore]: { component: PlainScreen },
  [Routes.exploreFoodResults]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.exploreGuideResults]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.exploreCourseResults]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.exploreMealResults]: { component: PlainScreen, hidesTabHeader: true },
  [Routes.exploreArticleResults]: { component: PlainScreen, hidesTabHeader: true },
} satisfies Screens
