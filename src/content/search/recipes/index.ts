import { recipeList } from './list'

export const { handleSearch, askAgain, setFound, resetSearch, selectList, selectSearch } = recipeList
export { refreshSearch } from './refresh'
