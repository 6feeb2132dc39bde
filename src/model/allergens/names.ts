import { TREE_NUTS } from './treeNuts'

const NUTS = ['nut', ...TREE_NUTS]
const SHELLFISH = ['shellfish', 'seafood - shellfish']

/** General names, as the food database, editors and old records write them, with all that they may mean. */
const MEMBERS = new Map<string, readonly string[]>([
  ['fish', ['fish', 'seafood - fish']],
  ['shellfish', SHELLFISH],
  ['seafood - crustaceans and mollusks', SHELLFISH],
  ['nut', NUTS],
  ['nuts', NUTS],
  ['tree nut', NUTS],
  ['tree nuts', NUTS],
  ['gluten', ['gluten', 'wheat']],
  ['fpies trigger', ['fpies trigger', 'fpies']],
])

/** An allergen's name as ids are written. Stored names vary in capitals and in the blanks around the hyphen. */
export const toAllergenId = (name: string): string =>
  name
    .trim()
    .toLowerCase()
    .replace(/\s*-\s*/g, ' - ')

/** The ids that names stand for: a general one for its members, every other for itself. */
export const idsOf = (names: readonly string[]): string[] =>
  names.map(toAllergenId).flatMap((id) => MEMBERS.get(id) ?? id)
