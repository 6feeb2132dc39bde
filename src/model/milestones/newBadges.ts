import { earnsBadge, isOfNamedType, NAMED_FOOD_TYPES, type NamedFoodType, type THRESHOLDS } from './table'

/** What a baby's badges are counted from. */
export type Milestones = { foodsTriedIds: string[]; foodTypesTried: string[]; allergensTried: string[] }

export type Badge =
  { kind: 'foods' | 'foodTypes' | 'allergens'; count: number } | { kind: 'foodTypeIntroduced'; type: NamedFoodType }

const distinct = (entries: readonly string[]) => [...new Set(entries.filter(Boolean))]

/** Services repeat entries and hold empty ones; neither counts. */
export const cleaned = ({ foodsTriedIds, foodTypesTried, allergensTried }: Milestones): Milestones => ({
  foodsTriedIds: distinct(foodsTriedIds),
  foodTypesTried: distinct(foodTypesTried),
  allergensTried: distinct(allergensTried),
})

/** The badges that a log has earned, the greatest first. Both records are `cleaned`. */
export function newBadges(before: Milestones, after: Milestones): Badge[] {
  const reached = (kind: keyof typeof THRESHOLDS, field: keyof Milestones): Badge[] => {
    const count = after[field].length
    return count > before[field].length && earnsBadge(kind, count) ? [{ kind, count }] : []
  }
  const introduced = after.foodTypesTried
    .flatMap((type) => NAMED_FOOD_TYPES.filter((named) => isOfNamedType(type, named)))
    .filter((named) => !before.foodTypesTried.some((type) => isOfNamedType(type, named)))

  return [
    ...reached('foods', 'foodsTriedIds'),
    ...reached('foodTypes', 'foodTypesTried'),
    ...[...new Set(introduced)].map((type): Badge => ({ kind: 'foodTypeIntroduced', type })),
    ...reached('allergens', 'allergensTried'),
  ]
}
