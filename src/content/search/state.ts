import {
  exploreArticlesSearchReducer,
  exploreCoursesSearchReducer,
  exploreGuidesSearchReducer,
  exploreUniversalSearchReducer,
} from './explore/contentSlices'
import { exploreFoodsSearchReducer } from './explore/foodsSlice'
import { exploreMealsSearchReducer } from './explore/mealsSlice'
import { searchReducer } from './foods/slice'
import { recipesSearchReducer } from './recipes/slice'

export * from './'
export { cachedSearchApi } from './cache'
export { cardsByIdReducer } from './cards'
export { searchFoodIndex } from './clients/foodIndex'
export { handleFetchFiltersExploreFoods } from './explore/foodsActions'
export { foodCollection, searchLanguage } from './language'
export { searchRecipesAs } from './recipes/actions'
export { begins, ends, type Running } from './running'
export { settersOf } from './settersOf'

export const reducersOfSearches = {
  search: searchReducer,
  recipesSearch: recipesSearchReducer,
  exploreFoodsSearch: exploreFoodsSearchReducer,
  exploreGuidesSearch: exploreGuidesSearchReducer,
  exploreCoursesSearch: exploreCoursesSearchReducer,
  exploreMealsSearch: exploreMealsSearchReducer,
  exploreArticlesSearch: exploreArticlesSearchReducer,
  exploreUniversalSearch: exploreUniversalSearchReducer,
}
