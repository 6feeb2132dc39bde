import type { Language } from '@/i18n'
import { getSortOptions } from '@/model/sorting'
import { cachedSearchApi, fromCache } from '../cache'
import { notListed } from '../cards'
import { getFoodDocument, searchFoodIndex } from '../clients/foodIndex'
import { createRequest } from '../createRequest'
import { foodCollection, searchLanguage } from '../language'
import { type FoundFoods, toCards, toFoundFoods } from './found'
import { apiFetchFilters } from './options'
import { buildFoodSearchParams, type FoodSearchQuery, isOfTypes } from './query'
import { filterTried, sortingBaby } from './tried'

export type FoodSearch = { term?: string; page?: number; isRefresh?: boolean; query?: FoodSearchQuery }

/** A page of the foods tab's search. A refresh replaces the list, everything else adds to it. */
export const handleSearch = createRequest<FoundFoods & { sortedOutFor: string | null }, FoodSearch>(
  'search/handleSearch',
  async ({ term = '', page = 0, isRefresh = false, query }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const { per_page: hitsPerPage, sort_by: sortBy, filter_by: filterBy } = buildFoodSearchParams(query)
    const request = cachedSearchApi.endpoints.searchFoods.initiate(
      { term, foodCollectionName: foodCollection(language), isRefresh, page, hitsPerPage, sortBy, filterBy },
      { subscribe: false },
    )
    const found = toFoundFoods(await fromCache(dispatch(request), { isRefresh }), language, dispatch)
    const state = getState()
    return { ...found, cards: filterTried(found.cards, state, query), sortedOutFor: sortingBaby(state, query) }
  },
)

/** The choices of the filter form. The sorts come along, so that their labels follow a change of language too. */
export const fetchFoodOptions = async (language: Language) => ({
  filters: await apiFetchFilters({ locale: language }),
  sortOptions: getSortOptions(),
})

export const handleFetchFilters = createRequest('search/getFormFilters', async (_: object | undefined, { getState }) =>
  fetchFoodOptions(searchLanguage(getState())),
)

/** Other foods of a type, for the end of a food's page. */
export const handleMoreFoodsSearch = createRequest(
  'search/handleMoreFoodsSearch',
  async ({ foodType }: { foodType: string }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const answer = await searchFoodIndex(foodCollection(language), {
      q: '*',
      page: 0,
      filter_by: isOfTypes([foodType]),
    })
    return toFoundFoods(answer, language, dispatch).cards
  },
)

export const getAlgoliaFoodById = createRequest(
  'search/getAlgoliaFoodById',
  async ({ objectID }: { objectID: string }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    return toCards([await getFoodDocument(foodCollection(language), objectID)], language, dispatch)
  },
)

/** Foods known only by their ids, such as logged ones. Those that can't be had are left out. */
export const getAlgoliaFoodsByIds = createRequest(
  'search/getAlgoliaFoodsByIds',
  async ({ objectIDs }: { objectIDs: readonly string[] }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const seen = () => getState().cardsById.foods[language]
    const missing = [...new Set(objectIDs)].filter((id) => !seen()[id])
    const answers = await Promise.allSettled(missing.map((id) => getFoodDocument(foodCollection(language), id)))
    const documents = answers.flatMap((answer) => (answer.status === 'fulfilled' ? [answer.value] : []))
    if (documents.length > 0) toCards(documents, language, dispatch)
    return notListed(objectIDs, seen(), getState().search.results)
  },
)
