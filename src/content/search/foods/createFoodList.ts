/*
 * Builds a paged list of foods on top of createSearchList, around an `ask` that the caller
 * supplies. The documents of an answer become cards, lose those with excluded allergens, are
 * arranged and then join the earlier pages. The tried filter is applied later, when selectList
 * reads the list together with the active baby's logs. That is why askAgain may have to fetch the
 * logs before it repeats the search.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'
import { trackerApi } from '@/core/rest'
import { type RootState, selectActiveBabyId } from '@/core/store'
import { isFreeOf } from '@/model/allergens'
import type { FoodCard } from '@/model/records'
import { withCards } from '../cards'
import type { FoodSearchAnswer } from '../clients/foodIndex'
import { createSearchList, type SearchedList, type Thunk } from '../lists/createSearchList'
import type { Listed, Search, SearchList } from '../lists/list'
import { toCards } from './found'
import type { FoodSearchFilters } from './query'

export type FoundFoods = {
  results: FoodCard[]
  page: number
  /** Whether more pages follow. Pages are counted, not cards: the device may have left some out. */
  hasMore: boolean
}

export type FoodSearch = Search<FoodSearchFilters>
export type FoodList = SearchList<FoundFoods, FoodSearchFilters>
type ListedFoods = Listed<FoundFoods, FoodSearchFilters>

/**
 * Each call of the endpoint's `select` makes a new selector with a memory of its own. Keeping one
 * per baby gives selectList a stable input, so it isn't worked out anew on every read.
 */
const selectLogs = weakMapMemoize((babyId: string) => trackerApi.endpoints.getLogsForBaby.select(babyId))
const selectLogsOfBaby = (state: RootState) => selectLogs(selectActiveBabyId(state))(state)

/** Which foods the baby has tried only the device knows, so it applies that filter, and follows every new log. */
function sortOutTried(list: ListedFoods, babyId: string, logs: ReturnType<typeof selectLogsOfBaby>): ListedFoods {
  if (list.state !== 'known' || !list.search.filters.tried) return list
  // With no baby chosen there is nothing to wait for: missing logs then count as nothing tried.
  if (babyId && !logs.data) return logs.error ? { state: 'failed', error: 'Error: No logs' } : { state: 'loading' }
  // A food listed with an empty `logs` object doesn't count as tried.
  const tried = new Set(
    logs.data?.foods.filter((food) => Object.keys(food.logs).length > 0).map(({ foodId }) => foodId),
  )
  // For 'false' the comparison keeps foods whose `tried.has(id)` is false, so one line serves both
  // choices.
  const results = list.data.results.filter(({ id }) => tried.has(id) === (list.search.filters.tried === 'true'))
  // Nothing left so far isn't yet an empty result while pages remain, so the list shows as loading
  // until one brings a match or fails.
  if (results.length === 0 && list.data.hasMore) {
    return list.more === 'failed' ? { state: 'failed', error: 'Error: No further page' } : { state: 'loading' }
  }
  return { ...list, data: { ...list.data, results } }
}

type Definition = {
  name: string
  select: (state: RootState) => FoodList
  /** Answers a page, counted from 1, and how many foods a page of that search has. */
  ask: (
    search: FoodSearch,
    api: { dispatch: Parameters<Thunk>[0] },
    page: number | undefined,
  ) => Promise<{ answer: FoodSearchAnswer; pageSize: number }>
  inOtherLanguage?: (search: FoodSearch) => FoodSearch
  arrange?: (cards: FoodCard[], search: FoodSearch) => FoodCard[]
}

/** A list of foods, page by page. */
export function createFoodList({
  name,
  select,
  ask,
  inOtherLanguage = (search) => search,
  arrange = (cards) => cards,
}: Definition): SearchedList<FoundFoods, FoodSearchFilters> {
  const list = createSearchList<FoundFoods, FoodSearchFilters>({
    name,
    select,
    async ask(search, api, page) {
      const { answer, pageSize } = await ask(search, api, page)
      const cards = toCards(
        answer.hits.map(({ document }) => document),
        search.language,
        api.dispatch,
      )
      // What a baby must not eat is worth a second look.
      const free = cards.filter((card) => isFreeOf(card, search.filters.ex_allergens ?? []))
      // With 45 foods found and 20 to a page, page 2 gives 40 < 45 and more follows; page 3 gives
      // 60 and ends it.
      return {
        results: arrange(free, search),
        page: answer.page,
        hasMore: answer.page * pageSize < answer.found,
      }
    },
    pages: {
      next: ({ page, hasMore }) => (hasMore ? page + 1 : undefined),
      add: (known, further) => ({ ...further, results: withCards(known.results, further.results) }),
      // 'false' is a non-empty string, so both choices of the tried filter ask for all pages.
      areAllNeeded: ({ tried }) => Boolean(tried),
    },
    // Food types are filtered by their translated names, so they are dropped before the caller's
    // own change of the search.
    inOtherLanguage: ({ filters: { food_type: _, ...filters }, ...search }) => inOtherLanguage({ ...search, filters }),
  })
  return {
    ...list,
    // The logs come first, since their error would keep selectList failed however well the new
    // search went.
    askAgain: () => async (dispatch, getState) => {
      const babyId = selectActiveBabyId(getState())
      const needsLogs = list.selectSearch(getState()).filters.tried && selectLogsOfBaby(getState()).error
      if (needsLogs) await dispatch(trackerApi.endpoints.getLogsForBaby.initiate(babyId, { subscribe: false }))
      await dispatch(list.askAgain())
    },
    selectList: createSelector([list.selectList, selectActiveBabyId, selectLogsOfBaby], sortOutTried),
  }
}
