/*
 * Gathers what the rest of the app takes from the searches: the folder's index passed on whole, a
 * few members added by name, and one table with the reducer of each search.
 */
import {
  exploreArticlesSearch,
  exploreCoursesSearch,
  exploreGuidesSearch,
  exploreUniversalSearch,
} from './explore/content'
import { exploreFoodsSearch } from './explore/foods'
import { exploreMealsSearch } from './explore/meals'
import { searchReducer } from './foods/slice'
import { recipeList } from './recipes/list'

export * from './'
export { cachedSearchApi } from './cache'
export { cardsByIdReducer } from './cards'
export { searchFoodIndex } from './clients/foodIndex'
export { foodCollection, searchLanguage } from './language'
export { searchRecipesAs } from './recipes/searchRecipesAs'
export { begins, ends, type Running } from './running'
export { settersOf } from './settersOf'

/**
 * `searchReducer` is imported as a reducer, the others are taken from the `reducer` of their
 * objects. The table only collects them and registers nothing by itself.
 */
export const reducersOfSearches = {
  search: searchReducer,
  recipesSearch: recipeList.reducer,
  exploreFoodsSearch: exploreFoodsSearch.reducer,
  exploreGuidesSearch: exploreGuidesSearch.reducer,
  exploreCoursesSearch: exploreCoursesSearch.reducer,
  exploreMealsSearch: exploreMealsSearch.reducer,
  exploreArticlesSearch: exploreArticlesSearch.reducer,
  exploreUniversalSearch: exploreUniversalSearch.reducer,
}
