import type { Maybe } from '../records/maybe'
import { ALL_ALLERGENS, type AllergenGroup } from './tables'

declare const doesNotContain: unique symbol

/**
 * The allergen groups that a food does NOT contain. Services call this list `allergens`, just as they call what a meal does
 * contain. So nobody can read it as a list: the questions below say what is in a food.
 */
export type AllergenFree = { readonly [doesNotContain]: true }

export const allergenFree = (groups: readonly string[]): AllergenFree => groups as object as AllergenFree

/** A food as any service hands it out: its list has two names and two places. */
export type FoodToJudge = {
  title?: string
  isCustom?: boolean
  allergens?: Maybe<AllergenFree>
  attributes?: Maybe<{ allergens?: Maybe<AllergenFree>; allergenFree?: Maybe<AllergenFree> }>
}

const listOf = ({ attributes, allergens }: FoodToJudge) =>
  (attributes?.allergens ?? attributes?.allergenFree ?? allergens) as Maybe<object> as Maybe<readonly string[]>

export const isFreeOf = (food: FoodToJudge, groups: readonly string[]): boolean =>
  groups.every((group) => listOf(food)?.includes(group))

/** An empty list tells as little as none. */
export const isContentKnown = (food: FoodToJudge): boolean => Boolean(listOf(food)?.length)

const groupsNotRuledOut = (food: FoodToJudge): AllergenGroup[] =>
  ALL_ALLERGENS.filter((group) => !isFreeOf(food, [group]))

export const groupsIn = (food: FoodToJudge): AllergenGroup[] => (isContentKnown(food) ? groupsNotRuledOut(food) : [])

// Three questions that differ only in what a missing list means.

/** Whether a food is known to contain a common allergen. Neither a missing nor an empty list tells anything. */
export const isFoodAllergen = (food: FoodToJudge): boolean => groupsIn(food).length > 0

/** The same where an empty list counts: the food is free of nothing. Only a missing list tells nothing. */
export const containsAllergen = (food: FoodToJudge): boolean => Boolean(listOf(food)) && mayContainAllergen(food)

/** A food of which nothing is known may contain anything: better one warning too many. */
export const mayContainAllergen = (food: FoodToJudge): boolean => groupsNotRuledOut(food).length > 0
