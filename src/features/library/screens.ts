import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.library]: { component: PlainScreen },
  [Routes.libraryCategoryDetail]: { component: PlainScreen, hidesTabBar: true, hidesTabHeader: true },
  [Routes.libraryRecipes]: { component: PlainScreen },
  [Routes.article]: { component: PlainScreen },
  [Routes.foodArticle]: { component: PlainScreen },
  [Routes.guideDetails]: { component: PlainScreen },
  [Routes.guideTopicComponent]: { component: PlainScreen },
} satisfies Screens
