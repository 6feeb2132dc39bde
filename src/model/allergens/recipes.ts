import { toAllergenId } from './names'
import { mapOfAllergens } from './tables'
import { TREE_NUTS } from './treeNuts'

const NO_ALLERGENS = ['none', 'fpies trigger']

/** The allergens among what the content store notes of a recipe. */
export const allergensOfRecipe = (noted: readonly string[] | null | undefined): string[] =>
  (noted ?? []).filter((name) => !NO_ALLERGENS.includes(toAllergenId(name)))

/** Every allergen that can be reported, in display order. */
export const REPORTABLE: readonly string[] = [...new Set([...mapOfAllergens.map(({ id }) => id), ...TREE_NUTS])]

/** What can be reported after a reaction to a recipe, by id: FPIES is a reaction, not an allergen. */
export const allergensToReportOfRecipe = (allergens: readonly string[]): string[] => [
  ...new Set(allergens.map(toAllergenId).filter((id) => REPORTABLE.includes(id))),
]
