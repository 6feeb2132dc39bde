export {
  getAlgoliaRecipesByIds,
  handleFetchFilters,
  handleFetchRecipesSearchAll,
  handleFilter,
  handleRecipesFilterWithSearchTerm,
  handleSearch,
} from './actions'
export * from './selectors'
export {
  resetSearch,
  setActiveFilters,
  setActiveSort,
  setLastIndexName,
  setLastQueryID,
  setResults,
  setSearchTerm,
} from './slice'
