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

/** Foods known only by their ids, such as logged ones. Those that can't be had are left out. */
export const getAlgoliaFoodsByIds = createRequest(
  'search/getAlgoliaFoodsByIds',
  async ({ objectIDs }: { objectIDs: readonly string[] }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const seen = getState().cardsById.foods[language]
    const missing = [...new Set(objectIDs)].filter((id) => !seen[id])
    const answers = await Promise.allSettled(missing.map((id) => getFoodDocument(foodCollection(language), id)))
    const documents = answers.flatMap((answer) => (answer.status === 'fulfilled' ? [answer.value] : []))
    if (documents.length > 0) toCards(documents, language, dispatch)
  },
)
