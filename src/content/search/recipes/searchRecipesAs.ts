import { fromCache } from '../cache'
import { keepRecipeCards } from '../cards'
import { createRequest, type SearchRequest } from '../createRequest'
import { searchLanguage } from '../language'
import { apiRecipesSearch } from './cached'
import type { FoundRecipes } from './requests'

/** A search by term alone, for whoever keeps what it found in a list of their own. */
export const searchRecipesAs = (type: string): SearchRequest<FoundRecipes, { term: string }> =>
  createRequest(type, async ({ term }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const found = await fromCache(apiRecipesSearch({ term, locale: language }))
    dispatch(keepRecipeCards({ language, cards: found.results }))
    return found
  })
