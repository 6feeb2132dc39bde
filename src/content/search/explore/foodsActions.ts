/*
 * Holds the thunks behind the foods of the Search tab. A plain term is answered through the shared
 * cache, a filtered search asks the food index directly and is then narrowed and sorted here, and
 * a third thunk fetches the options of the filter form. All of them use the language in force when
 * they start.
 */
import { cachedSearchApi, fromCache } from '../cache'
import { multiSearchFoodIndex } from '../clients/foodIndex'
import { createRequest } from '../createRequest'
import { type FoodSearch, fetchFoodOptions } from '../foods/actions'
import { type FoundFoods, toFoundFoods } from '../foods/found'
import { buildFoodSearchParams } from '../foods/query'
import { filterTried } from '../foods/tried'
import { foodCollection, searchLanguage } from '../language'
import { sortByTitle } from '../sortByTitle'

/** The first hundred foods that match the Search tab's term. */
export const handleExploreFoodsSearch = createRequest(
  'exploreFoodsSearch/search',
  async ({ term, foodTypes = [] }: { term: string; foodTypes?: string[] }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    const request = cachedSearchApi.endpoints.searchTabSearchFoods.initiate(
      { term, foodTypes, foodCollectionName: foodCollection(language) },
      { subscribe: false },
    )
    return toFoundFoods(await fromCache(dispatch(request)), language, dispatch).cards
  },
)

/** A page of the Search tab's filtered foods, never from the cache. */
export const handleExploreFoodsSearchWithFilters = createRequest<FoundFoods, FoodSearch>(
  'exploreFoodsSearch/handleExploreFoodsSearchWithFilters',
  async ({ term, page = 0, isRefresh = false, query = {} }, { dispatch, getState }) => {
    const language = searchLanguage(getState())
    // An empty term becomes "*", which finds every food. A refresh ignores the page it was given:
    // page 3 with isRefresh asks for 0, the first page.
    const answer = await multiSearchFoodIndex(foodCollection(language), {
      q: term || '*',
      page: isRefresh ? 0 : page,
      ...buildFoodSearchParams(query),
    })
    // The counts come from the index's answer and aren't adjusted to the filters below, so a page
    // can hold fewer cards than they suggest.
    const { cards, ...counts } = toFoundFoods(answer, language, dispatch)
    const free = cards.filter(
      ({ attributes }) => query.ex_allergens?.every((allergen) => attributes.allergens?.includes(allergen)) ?? true,
    )
    // The state is read again after the wait, so this filter sees it as it is when the answer
    // arrives.
    const fitting = filterTried(free, getState(), query)
    // Sorts just the cards of this page, and only when there is a term. Without one the order of
    // the index stands.
    return { cards: term && query.order_by === 'title' ? sortByTitle(fitting, query.order) : fitting, ...counts }
  },
)

export const handleFetchFiltersExploreFoods = createRequest(
  'exploreFoodsSearch/getFormFilters',
  async (_: object | undefined, { getState }) => fetchFoodOptions(searchLanguage(getState())),
)
