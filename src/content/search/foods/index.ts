/*
 * Gathers the food list's operations, selectors and setters for import from one place.
 */
import { foodList } from './list'

export const { handleSearch, loadMore, askAgain, setFound, resetSearch, selectList, selectSearch } = foodList
export { getAlgoliaFoodById } from './byId'
export * from './selectors'
export { setSearchTerm, setSelectedTabForFoodId, setShowSuggestions } from './slice'
