import type { Maybe } from '../records/maybe'
import { type FoodToJudge, isContentKnown } from './allergenFree'
import { getNamedAllergens } from './foods'
import { idsOf, toAllergenId } from './names'
import { mapOfAllergens } from './tables'
import { TREE_NUTS } from './treeNuts'

/** A meal with what it contains, as the editors noted it. An empty list says that it's harmless, a missing one nothing. */
export type MealToJudge = { allergens?: Maybe<readonly string[]> }

const NO_ALLERGENS = ['none', 'fpies trigger']

/**
 * The allergens in a meal by all that tell of it, such as its page and its card: whoever names one is believed. Undefined
 * where nobody knows.
 */
export function allergensOfMeal(...sources: readonly Maybe<MealToJudge>[]): string[] | undefined {
  const lists = sources.flatMap((source) => (source?.allergens ? [source.allergens] : []))
  const names = new Map(lists.flat().map((name) => [toAllergenId(name), name]))
  for (const id of NO_ALLERGENS) names.delete(id)
  return lists.length > 0 ? [...names.values()] : undefined
}

/** The list that a meal lacks, made of its foods. One that nobody knows could hold anything. */
export const listOfFoods = (foods: readonly FoodToJudge[] = []): string[] | undefined =>
  foods.length > 0 && foods.every(isContentKnown) ? [...new Set(foods.flatMap(getNamedAllergens))] : undefined

/** Every allergen that can be reported, in display order. */
export const REPORTABLE: readonly string[] = [...new Set([...mapOfAllergens.map(({ id }) => id), ...TREE_NUTS])]

/**
 * What can be reported after a reaction to a recipe, by id: FPIES is a reaction, not an allergen. Nuts without a name are
 * reported of the food that held them.
 */
export const allergensToReportOfRecipe = (allergens: readonly string[]): string[] => [
  ...new Set(
    allergens.flatMap((name) => {
      const ids = idsOf([name]).filter((id) => REPORTABLE.includes(id))
      return ids.length === 1 ? ids : []
    }),
  ),
]
