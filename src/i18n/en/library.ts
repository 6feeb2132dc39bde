/**
 * Supplies the English text for searching and filtering guides and articles, including the
 * messages for an empty result and for a failed load. noResults needs {{searchTerm}} and sets it
 * in quotes, so a search for plum reads "No results found for 'plum' within our guides and
 * articles". The words results and result hold no number themselves, so a count has to be placed
 * beside them and decides which of the two fits. The content type and category labels are nested
 * by key, which lets a filter value pick its label directly.
 */
export const library = {
  library: 'Guides',
  searchPlaceholder: 'Search',
  noResults:
    "No results found for '{{searchTerm}}' within our guides and articles. Find what you're looking for on the search tab",
  results: 'results',
  result: 'result',
  filterBy: 'Filter by content type',
  clearFilter: 'Clear filter',
  clearAllFilters: 'Clear all filters',
  recipesTitle: 'Recipes',
  contentTypes: { video: 'Video', reading: 'Reading' },
  filterCategories: {
    quickReads: 'Quick Reads',
    deepReads: 'Deep Reads',
    quickWatch: 'Quick Watch',
    videoCourse: 'Video Course',
    mealIdeas: 'Meal Ideas',
  },
  errorTitle: 'Oops! Something went wrong',
  errorMessage: "We can't show the content right now. Please try again later.",
  goToHome: 'Go to Home',
}
