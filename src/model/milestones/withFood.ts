import { type AllergenFree, groupsIn } from '../allergens/allergenFree'
import type { Milestones } from './newBadges'
import { earnsBadge } from './table'

export type LoggedFood = {
  id: string
  /** The first names the food's type. */
  categories?: readonly { name?: string }[]
  attributes?: { allergens?: AllergenFree }
}

const joined = (entries: readonly string[], added: readonly (string | undefined)[]): string[] => [
  ...new Set([...entries, ...added].filter((entry): entry is string => Boolean(entry))),
]

/** A baby's record with one more food. Of a food without a list of allergens nobody knows what it contains. */
export function withFood(record: Milestones, food: LoggedFood): Milestones {
  return {
    foodsTriedIds: joined(record.foodsTriedIds, [food.id]),
    foodTypesTried: joined(record.foodTypesTried, [food.categories?.[0]?.name]),
    allergensTried: joined(record.allergensTried, groupsIn(food)),
  }
}

/** The counts that the older experience celebrates, the last of them the loudest. */
export function countsReached(before: Milestones, after: Milestones) {
  const lists = { foods: 'foodsTriedIds', foodTypes: 'foodTypesTried', allergens: 'allergensTried' } as const
  return (Object.keys(lists) as (keyof typeof lists)[]).flatMap((kind) => {
    const count = after[lists[kind]].length
    const hasGrown = count > new Set(before[lists[kind]].filter(Boolean)).size
    return hasGrown && earnsBadge(kind, count) ? [{ kind, count }] : []
  })
}
