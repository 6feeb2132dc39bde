/*
 * Spanish diet names. The hyphenated keys need quotes, and lookups must use them exactly as
 * written.
 */
import type { dietary as english } from '../en/dietary'

export const dietary: typeof english = {
  none: 'Ninguna',
  'gluten-free': 'Sin gluten',
  'grain-free': 'Sin cereales',
  'dairy-free': 'Sin lácteos',
  vegan: 'Vegana',
  vegetarian: 'Vegetariana',
  pescatarian: 'Pescetariana',
  kosher: 'Kosher',
  halal: 'Halal',
}
