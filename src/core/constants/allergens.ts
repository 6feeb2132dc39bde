/** The allergen groups of the food database. A food's `allergenFree` list names those it does not contain. */
export const ALL_ALLERGENS = ['soy', 'nut', 'peanut', 'shellfish', 'egg', 'gluten', 'dairy', 'sesame', 'fish'] as const

export type AllergenGroup = (typeof ALL_ALLERGENS)[number]

/** The allergens of recipes and babies, as stored records spell them. */
export const ALL_ALLERGENS_FOR_RECIPES = {
  none: 'none',
  egg: 'Egg',
  dairy: 'Dairy',
  fish: 'Seafood - fish',
  peanut: 'Peanut',
  sesame: 'Sesame',
  soy: 'Soy',
  almond: 'Tree nut - almond',
  cashew: 'Tree nut - cashew',
  // Without a blank before the hyphen: that is how babies' profiles hold it.
  pecan: 'Tree nut- pecan',
  hazelnut: 'Tree nut - hazelnut',
  walnut: 'Tree nut - walnut',
  wheat: 'Wheat',
} as const

export const ALL_DIETS = [
  'none',
  'gluten-free',
  'grain-free',
  'dairy-free',
  'halal',
  'kosher',
  'pescatarian',
  'vegan',
  'vegetarian',
] as const
