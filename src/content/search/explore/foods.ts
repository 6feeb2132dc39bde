export * from './foodsActions'
export {
  resetExploreFoodsSearch,
  setActiveFilters,
  setActiveSort,
  setCurrentPage,
  setExploreFoodsErrors,
  setExploreFoodsFoodTypesFilter,
  setExploreFoodsResults,
  setExploreFoodsSearchTerm,
  setIsExploreFoodsSearching,
  setTotalResultsNumber,
} from './foodsSlice'
