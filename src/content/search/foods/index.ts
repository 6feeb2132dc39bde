export {
  getAlgoliaFoodById,
  getAlgoliaFoodsByIds,
  handleFetchFilters,
  handleMoreFoodsSearch,
  handleSearch,
} from './actions'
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
