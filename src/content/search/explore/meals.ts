/*
 * Builds the list of meals by giving createRecipeList a name, a way to its part of the state and
 * the choice of `reportsTerm`.
 */
import type { SearchedList } from '../lists/createSearchList'
import { createRecipeList, type RecipeSearchFilters } from '../recipes/createRecipeList'
import type { FoundRecipes } from '../recipes/requests'

/** The meals of the Search tab. */
export const exploreMealsSearch: SearchedList<FoundRecipes, RecipeSearchFilters> = createRecipeList({
  name: 'exploreMealsSearch',
  select: ({ exploreMealsSearch }) => exploreMealsSearch,
  reportsTerm: false,
})
