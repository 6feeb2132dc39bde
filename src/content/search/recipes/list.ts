import type { SearchedList } from '../lists/createSearchList'
import { createRecipeList, type RecipeSearchFilters } from './createRecipeList'
import type { FoundRecipes } from './requests'

/** The list of the recipes tab, and of those who pick meals to log. */
export const recipeList: SearchedList<FoundRecipes, RecipeSearchFilters> = createRecipeList({
  name: 'recipesSearch',
  select: ({ recipesSearch }) => recipesSearch,
  reportsTerm: true,
})
