import { TREE_NUTS } from './treeNuts'

const VARIATIONS = new Map<string, readonly string[]>([
  ['fish', ['fish', 'seafood - fish']],
  ['nut', ['nut', ...TREE_NUTS]],
  ['shellfish', ['shellfish', 'seafood - shellfish']],
])

/** The names that count as an allergen. A group stands for its members, every other name for itself. */
export const getAllergenVariations = (name: string): readonly string[] => VARIATIONS.get(name) ?? [name]

export const expandAllergenFree = (names: readonly string[]): string[] => names.flatMap(getAllergenVariations)

/** An allergen's name as ids are written. Stored names vary in capitals and in the blanks around the hyphen. */
export const toAllergenId = (name: string): string =>
  name
    .trim()
    .toLowerCase()
    .replace(/\s*-\s*/g, ' - ')
