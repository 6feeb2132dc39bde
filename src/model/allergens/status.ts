import type { BabyAllergenStatus } from './babies'
import { toAllergenId } from './names'
import { mapOfAllergens } from './tables'
import { TREE_NUTS } from './treeNuts'

/**
 * How far an allergen is with a baby, as screens show it: "allergic" was declared in the profile, "reported" after a
 * reaction, "suspected" is one with a reaction that the parent hasn't said anything about yet.
 */
export type AllergenDisplayStatus = 'done' | 'in-progress' | 'not-started' | 'suspected' | 'reported' | 'allergic'

const SHOWN_AS = new Map<string, AllergenDisplayStatus>([
  ['introduced', 'done'],
  ['completed', 'done'],
  ['done', 'done'],
  ['in-progress', 'in-progress'],
  ['reported', 'reported'],
  ['allergic', 'allergic'],
])

/**
 * Asks for the statuses themselves: as long as they aren't known, no allergen is "not started". The service goes on
 * calling an allergen done after a reaction, so the `suspects` of the logs come first.
 */
export function getAllergenStatus(
  allergen: string,
  statuses: readonly BabyAllergenStatus[],
  suspects: ReadonlySet<string>,
): AllergenDisplayStatus {
  const id = toAllergenId(allergen)
  if (suspects.has(id)) return 'suspected'
  const entry = statuses.find(({ name }) => toAllergenId(name) === id)
  return SHOWN_AS.get(entry?.status ?? '') ?? 'not-started'
}

/** The nuts that the list of allergens leaves out, as far as the baby has reacted to them: a parent may try them again. */
export const reactedToBeyondList = (statuses: readonly BabyAllergenStatus[], suspects: ReadonlySet<string>): string[] =>
  TREE_NUTS.filter(
    (nut) =>
      mapOfAllergens.every(({ id }) => id !== nut) &&
      ['suspected', 'reported', 'allergic'].includes(getAllergenStatus(nut, statuses, suspects)),
  )
