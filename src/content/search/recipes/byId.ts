import { keepRecipeCards } from '../cards'
import { createRequest } from '../createRequest'
import { searchLanguage } from '../language'
import { apiRecipesGetByIdsAlgolia } from './requests'

/** Recipes known only by their ids, such as logged ones. Withdrawn ones are left out. */
export const getAlgoliaRecipesByIds = createRequest(
  'recipesSearch/getAlgoliaRecipesByIds',
  async ({ recipeIds }: { recipeIds: readonly string[] }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const seen = getState().cardsById.recipes[language]
    const missing = [...new Set(recipeIds)].filter((id) => !seen[id])
    if (missing.length === 0) return
    const cards = await apiRecipesGetByIdsAlgolia({ recipeIds: missing, locale: language })
    dispatch(keepRecipeCards({ language, cards }))
  },
)
