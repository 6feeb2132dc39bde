import type { FoodCard } from '@/content'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/core/constants'
import type { TrackedFood } from '@/core/rest'

/** A card of the list. One of a food that the parent typed in stands for a title, not for a food of the database. */
export type ListedFood = FoodCard & { isCustom?: boolean }

const MARK = 'CUSTOM_FOOD#'

const titleOf = (notes: string | undefined) => (notes?.startsWith(MARK) ? notes.split('#')[1] : undefined)

/** Among the tried foods, each that the parent typed in has a card of its own at the end. */
export function withCustomFoods(cards: ListedFood[], logs: readonly TrackedFood[] | undefined): ListedFood[] {
  const other = cards.find(({ id }) => id === OTHER_FOOD_ID_CONTENTFUL)
  const entry = logs?.find(({ foodId }) => foodId === OTHER_FOOD_ID_CONTENTFUL)
  if (!other || !entry) return cards
  const titles = new Set(Object.values(entry.logs ?? {}).flatMap((log) => titleOf(log.M.notes?.S) || []))
  if (titles.size === 0) return cards
  return [
    ...cards.filter((card) => card !== other),
    ...[...titles].map((title) => ({ ...other, id: `custom-${title}`, title, isCustom: true })),
  ]
}
