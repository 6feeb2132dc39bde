/*
 * Ties the route names of the recipes feature to their screens. Each component goes through
 * lazyScreen with a dynamic import, so this map does not pull the screens in by static imports.
 * Where two experiences differ, byExperience is given the V3 screen first and the older one
 * second.
 */
import { byExperience } from '@/common/byExperience'
import { lazyScreen, Routes, type ScreenDescription, type Screens } from '@/core/navigation'

/** The same page in the stack of recipes and in that of a food, so that going back leads to where it was opened. */
const recipePage: ScreenDescription = {
  component: byExperience(
    lazyScreen(() => import('./page/RecipeDetailsScreenV3').then((module) => module.RecipeDetailsScreenV3)),
    lazyScreen(() => import('./page/older/RecipeDetailsScreen').then((module) => module.RecipeDetailsScreen)),
  ),
}

/**
 * `satisfies` checks the map against Screens but keeps its own exact keys in the type. Both detail
 * routes hold the same recipePage object, so a change to that object reaches both stacks.
 */
export const screens = {
  [Routes.recipesTabs]: {
    component: byExperience(
      lazyScreen(() => import('./tab/MealsTabRootV3').then((module) => module.MealsTabRootV3)),
      lazyScreen(() => import('./tab/older/MealsTabRoot').then((module) => module.MealsTabRoot)),
    ),
  },
  [Routes.recipeDetails]: recipePage,
  [Routes.foodRecipeDetails]: recipePage,
  [Routes.recipeStory]: {
    component: lazyScreen(() => import('./page/RecipeStoryScreen').then((module) => module.RecipeStoryScreen)),
  },
  [Routes.recipesAddToListModal]: {
    component: lazyScreen(() => import('./lists/RecipesAddToListModal').then((module) => module.RecipesAddToListModal)),
  },
  RecipesFilterModal: {
    component: lazyScreen(() => import('./filters/RecipesFilterModal').then((module) => module.RecipesFilterModal)),
  },
  RecipesFilterModalV3: {
    component: lazyScreen(() => import('./filters/RecipesFilterModal').then((module) => module.RecipesFilterModalV3)),
  },
  RecipesAddNewListModal: {
    component: lazyScreen(() =>
      import('./lists/RecipesAddNewListModal').then((module) => module.RecipesAddNewListModal),
    ),
  },
} satisfies Screens
