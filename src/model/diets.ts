/**
 * The diet names as a readonly tuple of literals, "none" among them.
 */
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
