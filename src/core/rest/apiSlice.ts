import { createApi } from '@reduxjs/toolkit/query/react'
import { baseQueryWithReauth } from './baseQuery'

export const TAG_TYPES = [
  'Baby',
  'Babies',
  'Bookmarks',
  'Favourites',
  'FavouritesFoods',
  'Food',
  'FoodOfTheDay',
  'FoodsTried',
  'GetReadyArticles',
  'IdeasLists',
  'Lists',
  'MealPlan',
  'MealPlanRecipesForHome',
  'MealsTried',
  'MigrationEligibility',
  'Milestones',
  'Notes',
  'OrvantaCurrentItem',
  'OrvantaDaily',
  'OrvantaNextItem',
  'OrvantaRecentMeals',
  'Progress',
  'ReadinessQuiz',
  'RecipeLogs',
  'Recipes',
  'RecipesFavourites',
  'ShoppingList',
  'StagesFlags',
  'StagesFoods',
  'StagesMeals',
  'StagesSkills',
  'Tracked',
] as const

/** What changes whenever a write changes what a baby ate; every such write invalidates exactly these. */
export const TRACKED_TAGS = ['Tracked', 'FoodsTried', 'MealsTried', 'Progress', 'Milestones', 'Baby'] as const

/** The one REST cache. Every endpoint group injects itself here, so any of them can refresh what another cached. */
export const apiSlice = createApi({
  reducerPath: 'api',
  baseQuery: baseQueryWithReauth,
  tagTypes: TAG_TYPES,
  keepUnusedDataFor: 60,
  refetchOnMountOrArgChange: 60,
  refetchOnFocus: false,
  refetchOnReconnect: false,
  endpoints: () => ({}),
})
