export * from '.'
export { cachedSearchApi } from './cache'
export { cardsByIdReducer } from './cards'
export {
  exploreArticlesSearchReducer,
  exploreCoursesSearchReducer,
  exploreGuidesSearchReducer,
  exploreUniversalSearchReducer,
} from './explore/contentSlices'
export { handleFetchFiltersExploreFoods } from './explore/foodsActions'
export { exploreFoodsSearchReducer } from './explore/foodsSlice'
export { exploreMealsSearchReducer } from './explore/mealsSlice'
export { handleFetchFilters, handleSearch } from './foods/actions'
export { searchReducer, setSearchTerm, setShowSuggestions } from './foods/slice'
export { apiRecipesSearch } from './recipes/cached'
export { recipesSearchReducer } from './recipes/slice'
