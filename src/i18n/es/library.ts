/*
 * Spanish texts for browsing guides and articles, with their filters, empty result and load
 * failure. The noResults message takes the term through {{searchTerm}}, quotes it, and sends the
 * user to the search tab.
 */
import type { library as english } from '../en/library'

/**
 * The count labels are bare words in singular and plural, so the caller puts the number in front:
 * 1 takes result, 5 takes results.
 */
export const library: typeof english = {
  library: 'Guías',
  searchPlaceholder: 'Buscar',
  noResults:
    'No encontramos resultados para “{{searchTerm}}” en nuestras guías y artículos. Encuentra lo que necesitas en la pestaña de búsqueda',
  results: 'resultados',
  result: 'resultado',
  filterBy: 'Filtrar por tipo de contenido',
  clearFilter: 'Borrar filtro',
  clearAllFilters: 'Borrar todos los filtros',
  recipesTitle: 'Recetas',
  contentTypes: { video: 'Video', reading: 'Lectura' },
  filterCategories: {
    quickReads: 'Lecturas Rápidas',
    deepReads: 'Lecturas Profundas',
    quickWatch: 'Videos Cortos',
    videoCourse: 'Curso en Video',
    mealIdeas: 'Ideas de Comidas',
  },
  errorTitle: '¡Ups! Algo salió mal',
  errorMessage: 'No podemos mostrar el contenido en este momento. Inténtalo de nuevo más tarde.',
  goToHome: 'Volver al inicio',
}
