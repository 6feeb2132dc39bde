import type { TagDescription } from '@reduxjs/toolkit/query'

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

export type Tag = TagDescription<(typeof TAG_TYPES)[number]>

/** What changes whenever a write changes what a baby ate; every such write invalidates all of these. */
export const TRACKED_TAGS = ['Tracked', 'FoodsTried', 'MealsTried', 'Progress', 'Milestones', 'Baby'] as const

/** No refusal: the answer was lost on its way, and the service may have done what it was asked. */
const isLost = (error: unknown): boolean =>
  ['FETCH_ERROR', 'TIMEOUT_ERROR', 'PARSING_ERROR'].includes(String((error as { status?: unknown }).status))

/** For `invalidatesTags`: a refused write changed nothing, so nothing is asked for again. */
export const onceSaved =
  <Argument>(tags: readonly Tag[] | ((argument: Argument) => readonly Tag[])) =>
  (_answer: unknown, error: unknown, argument: Argument): readonly Tag[] => {
    if (error && !isLost(error)) return []
    return typeof tags === 'function' ? tags(argument) : tags
  }
