/*
 * Spanish texts for the explore and search screens. Three outcomes have to stay apart: nothing was
 * found, part of the search could not be run, and the phone is offline. Showing the first for
 * either of the others would tell users that content doesn't exist when it was merely not looked
 * up.
 */
import type { explore as english } from '../en/explore'

/**
 * noResultsFor is a lead-in without a placeholder or trailing space, so the searched term and the
 * gap before it are added by the caller.
 */
export const explore: typeof english = {
  explore: 'Explorar',
  search: 'Buscar',
  searchAnything: 'Busca lo que quieras',
  searchInvalidCharacters: 'Usa solo letras (a-z) y números (0-9)',
  searchNotEmpty: 'Escribe lo que quieres buscar',
  viewAll: 'Ver todo',
  guides: 'Guías',
  courses: 'Cursos',
  introduction: 'Introducción',
  foods: 'Alimentos',
  meals: 'Comidas',
  topics: 'Temas',
  articles: 'Artículos',
  results: 'Resultados',
  noResultsFor: 'No hay resultados para',
  notSearched: 'Ahora no pudimos buscar en todas partes.',
  noResultsText:
    'Revisa si hay errores de escritura o prueba con otra palabra. Si no funciona, cuéntanos. ¡Todas las preguntas y sugerencias son bienvenidas!',
  popularSearches: 'Búsquedas populares',
  noResults: 'No se encontraron resultados',
  offlineTitle: 'No tienes conexión',
  offlineDescription: 'Para buscar necesitas conexión a internet. Revisa tu conexión e inténtalo de nuevo.',
}
