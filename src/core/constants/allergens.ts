/** The allergen groups of the food database. A food's `allergenFree` list names those it does not contain. */
export const ALL_ALLERGENS = ['soy', 'nut', 'peanut', 'shellfish', 'egg', 'gluten', 'dairy', 'sesame', 'fish'] as const

export type AllergenGroup = (typeof ALL_ALLERGENS)[number]
