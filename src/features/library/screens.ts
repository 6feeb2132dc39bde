/*
 * Ties the routes of the library to their screens. The components are loaded through dynamic
 * imports, so this table can be read without loading the screens themselves; `satisfies` checks
 * the entries yet keeps their exact keys.
 */
import { lazyScreen, QUIET_ANIMATION, Routes, type Screens } from '@/core/navigation'

/** Pages lead to others of their kind. */
const byId = ({ params }: { params?: { id?: string } }) => params?.id

/**
 * Shared by two routes, which therefore show the same component.
 */
const article = {
  component: lazyScreen(() => import('./article/ArticleScreen').then((module) => module.ArticleScreen)),
  getId: byId,
}

export const screens = {
  [Routes.library]: {
    component: lazyScreen(() => import('./tab/LibraryScreen').then((module) => module.LibraryScreen)),
  },
  [Routes.libraryCategoryDetail]: {
    component: lazyScreen(() =>
      import('./category/LibraryCategoryDetailScreen').then((module) => module.LibraryCategoryDetailScreen),
    ),
    hidesTabBar: true,
    hidesTabHeader: true,
    options: QUIET_ANIMATION,
  },
  [Routes.libraryRecipes]: {
    component: lazyScreen(() => import('./recipes/LibraryRecipesScreen').then((module) => module.LibraryRecipesScreen)),
  },
  [Routes.article]: article,
  [Routes.foodArticle]: article,
  [Routes.guideDetails]: {
    component: lazyScreen(() => import('./guides/GuideDetailsScreen').then((module) => module.GuideDetailsScreen)),
    getId: byId,
  },
  [Routes.guideTopicComponent]: {
    component: lazyScreen(() =>
      import('./guides/GuideTopicComponentScreen').then((module) => module.GuideTopicComponentScreen),
    ),
    getId: byId,
  },
} satisfies Screens
