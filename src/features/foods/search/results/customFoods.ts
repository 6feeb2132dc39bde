import { customFoodTitles } from '@/core/rest'
import { OTHER_FOOD_ID_CONTENTFUL, ownFood } from '@/model/foods'
import { readFoodLogs, type TrackedFood } from '@/model/logs'
import type { FoodCard } from '@/model/records'

/** A card of the list. One of a food that the parent typed in stands for a title, not for a food of the database. */
export type ListedFood = FoodCard & { isCustom?: boolean }

/**
 * Among the tried foods, each that the parent typed in has a card of its own at the end. The card that all of these are
 * stored under stays only for what was logged without a title.
 */
export function withCustomFoods(cards: ListedFood[], logs: readonly TrackedFood[] = []): ListedFood[] {
  const other = cards.find(({ id }) => id === OTHER_FOOD_ID_CONTENTFUL)
  const titles = customFoodTitles(logs)
  if (!other || titles.length === 0) return cards
  const isLogged = readFoodLogs(logs).some(({ foodId, customTitle }) => foodId === other.id && !customTitle)
  return [
    ...cards.filter((card) => card !== other || isLogged),
    ...titles.map((title) => ({ ...other, ...ownFood(title) })),
  ]
}
