const VARIATIONS = new Map<string, readonly string[]>([
  ['fish', ['fish', 'seafood - fish']],
  [
    'nut',
    [
      'nut',
      'tree nut - almond',
      'tree nut - cashew',
      'tree nut - pecan',
      'tree nut - hazelnut',
      'tree nut - walnut',
      'tree nut - pistachio',
      'tree nut - brazil nut',
      'tree nut - macadamia',
      'tree nut - pine nut',
    ],
  ],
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

/**
 * A baby's allergies in the form that `calculateIsBabyAllergic` compares. They arrive as groups, ids or content names,
 * depending on who stored them.
 */
export const expandBabyAllergies = (names: readonly string[]): string[] =>
  expandAllergenFree(names.map(toAllergenId)).flatMap((name) => (name === 'gluten' ? [name, 'wheat'] : name))
