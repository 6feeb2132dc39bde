import { PlainScreen } from '@/common/PlainScreen'
import { lazyScreen, Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.trackerScreenV3]: { component: PlainScreen },
  [Routes.favourites]: { component: PlainScreen },
  [Routes.reactions]: { component: PlainScreen },
  [Routes.bookmarks]: { component: PlainScreen },
  [Routes.trackerSelectDateV3]: { component: PlainScreen },
  [Routes.trackerSelectFoodsV3]: { component: PlainScreen },
  [Routes.trackerConfirmFoodsV3]: { component: PlainScreen },
  [Routes.trackerSelectDateMealV3]: { component: PlainScreen },
  [Routes.trackerSelectMealsV3]: { component: PlainScreen },
  [Routes.trackerConfirmMealV3]: { component: PlainScreen },
  [Routes.trackerSelectDateNoteV3]: { component: PlainScreen },
  [Routes.trackerAddNoteV3]: { component: PlainScreen },
  [Routes.recipeAllergenReaction]: {
    component: lazyScreen(() =>
      import('@/common/reactions/RecipeAllergenReactionScreen').then((module) => module.RecipeAllergenReactionScreen),
    ),
  },
  [Routes.logRecipeAddFoods]: { component: PlainScreen },
  [Routes.reactionsModal]: { component: PlainScreen },
  [Routes.selectDate]: { component: PlainScreen },
  [Routes.selectFoods]: { component: PlainScreen },
  [Routes.trackerPreview]: { component: PlainScreen },
} satisfies Screens
