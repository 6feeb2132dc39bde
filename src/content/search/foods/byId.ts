/*
 * Fetches one food by its id from the current language's collection and keeps its card through
 * toCards; the request itself returns no card.
 */
import { getFoodDocument } from '../clients/foodIndex'
import { createRequest } from '../createRequest'
import { foodCollection, searchLanguage } from '../language'
import { toCards } from './found'

export const getAlgoliaFoodById = createRequest(
  'search/getAlgoliaFoodById',
  async ({ objectID }: { objectID: string }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    toCards([await getFoodDocument(foodCollection(language), objectID)], language, dispatch)
  },
)
