import type { BabyAllergenStatus } from './babies'
import { toAllergenId } from './names'

/** How far an allergen is with a baby, as screens show it: "allergic" was declared in the profile, "reported" after a reaction. */
export type AllergenDisplayStatus = 'done' | 'in-progress' | 'not-started' | 'reported' | 'allergic'

const SHOWN_AS = new Map<string, AllergenDisplayStatus>([
  ['introduced', 'done'],
  ['completed', 'done'],
  ['done', 'done'],
  ['in-progress', 'in-progress'],
  ['reported', 'reported'],
  ['allergic', 'allergic'],
])

/** Asks for the statuses themselves: as long as they aren't known, no allergen is "not started". */
export function getAllergenStatus(allergen: string, statuses: readonly BabyAllergenStatus[]): AllergenDisplayStatus {
  const id = toAllergenId(allergen)
  const entry = statuses.find(({ name }) => toAllergenId(name) === id)
  return SHOWN_AS.get(entry?.status ?? '') ?? 'not-started'
}
