/*
 * Supplies the Spanish placeholder, progress text and connection error for the recipe search.
 */
import type { recipesSearch as english } from '../en/recipesSearch'

export const recipesSearch: typeof english = {
  results: ' Buscando los resultados...',
  searchPlaceholder: 'Buscar recetas',
  networkError: 'No se puede realizar la búsqueda, verifique su conexión de red',
}
