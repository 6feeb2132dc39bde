/*
 * Contains the Spanish texts for searching foods, meals and allergens, adding one's own entry, and
 * sending a suggestion when nothing fits.
 */
import type { search as english } from '../en/search'

/**
 * notSearched covers a search that failed and says the foods on display are earlier ones, whereas
 * track covers a search without a match.
 */
export const search: typeof english = {
  track: 'Parece que no tenemos lo que buscas. ¡Lo sentimos! Envíanos tu sugerencia aquí abajo.',
  search: 'Buscar',
  notSearched: 'No pudimos buscar ahora. Estos son los alimentos de antes.',
  searchPlaceholder: 'Nombre del alimento',
  customFoodPlaceholder: 'Nombre del nuevo alimento',
  addOtherFood: 'Añadir otro alimento',
  customMealPlaceholder: 'Nombre de la nueva comida',
  addOtherMeal: 'Añadir otra comida',
  addOtherAllergen: 'Añadir otro alérgeno',
  suggestionPlaceholder: 'Escribe el alimento, plato o recurso que te gustaría ver aquí.',
  submitSuggestion: 'Enviar sugerencia',
  suggestionSubmitted: '¡Gracias! Recibimos tu sugerencia.',
}
