import { PlainScreen } from '@/common/PlainScreen'
import { Routes, type Screens } from '@/core/navigation'

export const screens = {
  [Routes.recipesTabs]: { component: PlainScreen },
  [Routes.recipeDetails]: { component: PlainScreen },
  [Routes.foodRecipeDetails]: { component: PlainScreen },
  [Routes.recipeStory]: { component: PlainScreen },
  [Routes.recipesAddToListModal]: { component: PlainScreen },
  RecipesFilterModal: { component: PlainScreen },
  RecipesFilterModalV3: { component: PlainScreen },
  RecipesAddNewListModal: { component: PlainScreen },
} satisfies Screens
