import type { FoodToJudge } from './allergenFree'
import { possibleAllergensIn } from './foods'
import { idsOf, toAllergenId } from './names'
import { allergensOfMeal, type MealToJudge } from './recipes'
import { mapOfAllergens } from './tables'
import { TREE_NUTS } from './treeNuts'

/** How far an allergen is with a baby, as the guided path tells it. */
export type BabyAllergenStatus = { name: string; status: string }

type AllergenRecord = { allergensProgress?: Readonly<Record<string, string>>; allergens?: readonly string[] }

declare const isWidened: unique symbol

/**
 * Everything that a baby reacts to, by allergen id. Services write allergies as groups, ids or content names; only the
 * functions below make this of them, so that a raw list is never compared with a food.
 */
export type BabyAllergies = ReadonlySet<string> & { readonly [isWidened]: true }

/** Of allergies as groups, ids or content names, depending on who stored them. */
export const allergiesOf = (names: readonly string[]): BabyAllergies =>
  new Set(idsOf(names).filter((id) => id !== 'none')) as ReadonlySet<string> as BabyAllergies

/** Reported after a reaction, or declared in the baby's profile. */
export const isAllergy = ({ status }: BabyAllergenStatus) => status === 'reported' || status === 'allergic'

const listedNuts = TREE_NUTS.filter((nut) => mapOfAllergens.some(({ id }) => id === nut))

/**
 * Earlier versions reported of "Mixed nuts" only the nuts that the list of allergens shows. For a baby who reacted to all of
 * those, the others count as well, until something is known of them.
 */
export function nutsLeftOut(statuses: readonly BabyAllergenStatus[]): string[] {
  const known = new Map(statuses.map(({ name, status }) => [toAllergenId(name), status]))
  const isAll = listedNuts.every((nut) => known.get(nut) === 'reported')
  return isAll ? TREE_NUTS.filter((nut) => !known.has(nut)) : []
}

/** How far the allergens are by the baby's own record. It names each, so that nothing is missing from it. */
export const progressIn = ({ allergensProgress = {} }: AllergenRecord): readonly BabyAllergenStatus[] =>
  Object.entries(allergensProgress).map(([name, status]) => ({ name, status }))

/**
 * What the path tells, or else the baby's record, with what the profile declares beyond that: the service has no status for
 * allergens that are never introduced step by step, such as Brazil nuts.
 */
export function statusesIn(
  record: AllergenRecord,
  statuses: readonly BabyAllergenStatus[] = progressIn(record),
): readonly BabyAllergenStatus[] {
  const told = new Set(statuses.map(({ name }) => toAllergenId(name)))
  const others = [...(record.allergens ?? []), ...nutsLeftOut(statuses)].filter((name) => !told.has(toAllergenId(name)))
  return [...statuses, ...[...new Set(others)].map((name) => ({ name, status: 'allergic' }))]
}

export const allergiesOfBaby = (record: AllergenRecord, statuses?: readonly BabyAllergenStatus[]): BabyAllergies =>
  allergiesOf(
    statusesIn(record, statuses)
      .filter(isAllergy)
      .map(({ name }) => name),
  )

/** Whether the baby reacts to one of these allergens, be they ids or the content names of a recipe. */
export const calculateIsBabyAllergic = (allergens: readonly string[], allergies: BabyAllergies): boolean =>
  idsOf(allergens).some((id) => allergies.has(id))

/** Whether a food is kept from a baby. */
export const foodHolds = (food: FoodToJudge, allergies: BabyAllergies): boolean =>
  calculateIsBabyAllergic(possibleAllergensIn(food), allergies)

/** The same of a meal. One of which nobody knows what is in it may hold anything. */
export function mealHolds(meal: MealToJudge, allergies: BabyAllergies): boolean {
  const allergens = allergensOfMeal(meal)
  return allergens ? calculateIsBabyAllergic(allergens, allergies) : allergies.size > 0
}
