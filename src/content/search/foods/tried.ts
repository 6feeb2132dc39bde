import { trackerApi } from '@/core/rest'
import type { RootState } from '@/core/store/create'
import { selectActiveBabyId } from '@/core/store/selectors'
import type { FoodCard } from '../../records'
import type { FoodSearchQuery } from './query'

/** The foods with logs of the active baby; nothing while the logs aren't loaded. */
function triedFoods(state: RootState): Set<string> | undefined {
  const logs = trackerApi.endpoints.getLogsForBaby.select(selectActiveBabyId(state))(state).data
  return logs && new Set(logs.foods.filter((food) => Object.keys(food.logs).length > 0).map(({ foodId }) => foodId))
}

/** The "tried" filter, which only the device can apply. */
export function filterTried(cards: FoodCard[], state: RootState, { tried }: FoodSearchQuery = {}): FoodCard[] {
  if (!tried) return cards
  const foods = triedFoods(state)
  return cards.filter(({ id }) => (tried === 'true' ? foods?.has(id) : !foods?.has(id)))
}
