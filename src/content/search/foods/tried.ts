import { trackerApi } from '@/core/rest'
import type { RootState } from '@/core/store'
import { selectActiveBabyId } from '@/core/store/selectors'
import type { FoodCard } from '@/model/records'
import type { FoodSearchQuery } from './query'

const logsOfBaby = (state: RootState) =>
  trackerApi.endpoints.getLogsForBaby.select(selectActiveBabyId(state))(state).data

/** The baby by whose logs foods are sorted out now, if any. */
export const sortingBaby = (state: RootState, { tried }: FoodSearchQuery = {}): string | null =>
  tried && logsOfBaby(state) ? selectActiveBabyId(state) : null

/** Whether the list was sorted out by the logs of another baby, or before there were any. */
export const isTriedListOutdated = (state: RootState): boolean => {
  const { activeFilters, isFetching, isSuccess, sortedOutFor } = state.search
  if (!activeFilters.tried || isFetching || !isSuccess) return false
  const baby = sortingBaby(state, activeFilters)
  return baby !== null && baby !== sortedOutFor
}

/** The foods with logs of the active baby; nothing while the logs aren't loaded. */
function triedFoods(state: RootState): Set<string> | undefined {
  const logs = logsOfBaby(state)
  return logs && new Set(logs.foods.filter((food) => Object.keys(food.logs).length > 0).map(({ foodId }) => foodId))
}

/** The "tried" filter, which only the device can apply. */
export function filterTried(cards: FoodCard[], state: RootState, { tried }: FoodSearchQuery = {}): FoodCard[] {
  if (!tried) return cards
  const foods = triedFoods(state)
  return cards.filter(({ id }) => (tried === 'true' ? foods?.has(id) : !foods?.has(id)))
}
