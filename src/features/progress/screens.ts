import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.progress]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.milestones]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.triedFoods]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.mealsCooked]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.allergensIntroduced]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
} satisfies Screens
