export const library = {
  library: 'Guías',
  searchPlaceholder: 'Search',
  noResults:
    "No results found for '{{searchTerm}}' within our guides and articles. Find what you're looking for on the search tab",
  results: 'resultados',
  result: 'resultado',
  filterBy: 'Filter by content type',
  clearFilter: 'Clear filter',
  clearAllFilters: 'Clear all filters',
  recipesTitle: 'Recipes',
  contentTypes: { video: 'Video', reading: 'Reading' },
  filterCategories: {
    quickReads: 'Lecturas Rápidas',
    deepReads: 'Lecturas Profundas',
    quickWatch: 'Videos Cortos',
    videoCourse: 'Curso en Video',
    mealIdeas: 'Ideas de Comidas',
  },
  errorTitle: 'Oops! Something went wrong',
  errorMessage: "We can't show the content right now. Please try again later.",
  goToHome: 'Go to Home',
}
