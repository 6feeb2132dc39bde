/*
 * Its exports are taken off one list object and share its state.
 */
import { recipeList } from './list'

export const { handleSearch, loadMore, askAgain, setFound, resetSearch, selectList, selectSearch } = recipeList
export { refreshSearch } from './refresh'
