import { type BabyAllergenStatus, isAllergy } from './babies'
import { idsOf, toAllergenId } from './names'
import { REPORTABLE } from './recipes'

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
  // An allergy to "Tree nuts" is one to each of them; "done" is said of a single allergen only.
  const entry =
    statuses.find((one) => isAllergy(one) && idsOf([one.name]).includes(id)) ??
    statuses.find(({ name }) => toAllergenId(name) === id)
  return SHOWN_AS.get(entry?.status ?? '') ?? 'not-started'
}

/** What a list of allergens leaves out, as far as the baby has reacted to it: a parent may try it again. */
export const reactedToBeyond = (
  listed: readonly string[],
  statuses: readonly BabyAllergenStatus[],
  suspects: ReadonlySet<string>,
): string[] =>
  REPORTABLE.filter(
    (id) =>
      !listed.includes(id) && ['suspected', 'reported', 'allergic'].includes(getAllergenStatus(id, statuses, suspects)),
  )
