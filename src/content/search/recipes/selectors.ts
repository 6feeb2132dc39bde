import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'

type SearchState = Pick<RootState, 'recipesSearch'>

/** What the search found and the recipes that were fetched by their ids. */
export const selectRecipesSearchResults = ({ recipesSearch }: SearchState) => recipesSearch.results

/** What the search found alone: the list for a parent who searches. */
export const selectFoundRecipes = createSelector(
  [selectRecipesSearchResults, ({ recipesSearch }: SearchState) => recipesSearch.foundCount],
  (results, foundCount) => results.slice(0, foundCount),
)
