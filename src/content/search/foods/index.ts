export {
  getAlgoliaFoodById,
  getAlgoliaFoodsByIds,
  handleFetchFilters,
  handleMoreFoodsSearch,
  handleSearch,
} from './actions'
export { transformFilterOptions } from './options'
export { pageSizeOf } from './query'
export * from './selectors'
export {
  resetSearch,
  setActiveFilters,
  setActiveSort,
  setCurrentPage,
  setIsRefreshing,
  setIsSearching,
  setMoreFoodsResults,
  setResults,
  setSearchTerm,
  setSelectedTabForFoodId,
  setShowSuggestions,
  setTotalResults,
} from './slice'
export { isTriedListOutdated } from './tried'
