export { selectFoodCard, selectRecipeCard } from './cards'
export * from './explore/contentActions'
export type { ArticleCard, GuideCard } from './explore/contentCards'
export { getAlgoliaGenericSearchV2IndexName, type UniversalSearchResult } from './explore/contentSearches'
export {
  resetExploreArticlesSearch,
  resetExploreCoursesSearch,
  resetExploreGuidesSearch,
  resetExploreUniversalSearch,
  setExploreArticlesErrors,
  setExploreArticlesIsFetching,
  setExploreArticlesResults,
  setExploreArticlesSearchTerm,
  setExploreArticlesTargetAgeGroup,
  setExploreCoursesErrors,
  setExploreCoursesIsFetching,
  setExploreCoursesResults,
  setExploreCoursesSearchTerm,
  setExploreGuidesErrors,
  setExploreGuidesIsFetching,
  setExploreGuidesResults,
  setExploreGuidesSearchTerm,
  setExploreUniversalSearchErrors,
  setExploreUniversalSearchIsFetching,
  setExploreUniversalSearchLastQueryID,
  setExploreUniversalSearchResults,
  setExploreUniversalSearchTerm,
} from './explore/contentSlices'
/** The foods of the Search tab. */
export * as exploreFoodsSearch from './explore/foods'
export * from './explore/mealsActions'
export {
  resetExploreMealsSearch,
  setExploreMealsActiveFilters,
  setExploreMealsActiveSort,
  setExploreMealsErrors,
  setExploreMealsHighlightedMeals,
  setExploreMealsIsFetching,
  setExploreMealsLastIndexName,
  setExploreMealsLastQueryID,
  setExploreMealsResults,
  setExploreMealsSearchTerm,
} from './explore/mealsSlice'
/** The foods of the foods tab and the logging flows. Some names are those of the recipes' search too. */
export * as foodSearch from './foods'
export type { FoodFilterOptions } from './foods/options'
export type { FoodSearchFilters, FoodSearchQuery } from './foods/query'
export * from './insights'
/** The recipes of the recipes tab and the logging flows. */
export * as recipesSearch from './recipes'
export { filterOptions, type RecipeFilterOptions, type RecipeSortOption } from './recipes/options'
export type { RecipeFilters } from './recipes/query'
