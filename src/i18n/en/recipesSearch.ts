/**
 * Gives the English text for a meal search; results is a progress message shown while searching,
 * not a heading over a list.
 */
export const recipesSearch = {
  results: ' Searching for results...',
  searchPlaceholder: 'Search meals',
  networkError: 'Unable to perform search, please check your network connection',
}
