import { searchLanguage } from '../language'
import type { Thunk } from '../lists/createSearchList'
import { apiRecipesSearch } from './cached'
import { recipeList } from './list'

/** Asks the service anew for all meals with a term, past the answers that are kept, and drops the filters. */
export const refreshSearch =
  (term: string): Thunk =>
  async (dispatch, getState) => {
    await apiRecipesSearch({ term, locale: searchLanguage(getState()) }, { forceRefetch: true })
    await dispatch(recipeList.handleSearch({ term }))
  }
