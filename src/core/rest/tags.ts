import type { TagDescription } from '@reduxjs/toolkit/query'
import { isGone } from './lost-answers/gone'
import { isLost } from './lost-answers/sendOnce'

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

const editorial = ['Food', 'GetReadyArticles', 'IdeasLists', 'Recipes']
/** What a parent is choosing from stays as it is. */
const offers = ['StagesMeals', 'MigrationEligibility']

/** Of what the other parent, or another day, may have changed. */
export const FAMILY_TAGS = TAG_TYPES.filter((type) => !editorial.includes(type) && !offers.includes(type))

export type Tag = TagDescription<(typeof TAG_TYPES)[number]>

/** What changes whenever a write changes what a baby ate; every such write invalidates all of these. */
export const TRACKED_TAGS = ['Tracked', 'FoodsTried', 'MealsTried', 'Progress', 'Milestones', 'Baby'] as const

/** Everything that looks different on the other experience. */
export const EXPERIENCE_TAGS = [
  'MigrationEligibility',
  'StagesFlags',
  'StagesSkills',
  'StagesFoods',
  'StagesMeals',
  'Progress',
  'MealsTried',
  'FoodsTried',
  'Baby',
  'OrvantaCurrentItem',
  'OrvantaDaily',
  'OrvantaNextItem',
  'OrvantaRecentMeals',
] as const

type OfBaby = { babyId: string }

export const planTags = ({ babyId }: OfBaby): Tag[] => [
  { type: 'MealPlan', id: babyId },
  { type: 'MealPlanRecipesForHome', id: babyId },
]

/** An allergen's new state changes what is offered for every skill; meals with a reported one leave the plan as well. */
export const allergenTags = ({ babyId }: OfBaby): Tag[] => [
  { type: 'StagesSkills', id: babyId },
  { type: 'StagesFoods', id: babyId },
  { type: 'StagesMeals', id: babyId },
  ...planTags({ babyId }),
  ...TRACKED_TAGS,
]

/**
 * For `invalidatesTags`: a refused write changed nothing, so nothing is asked for again. Where there was nothing left to
 * change, what is shown is too old.
 */
export const onceSaved =
  <Argument>(tags: readonly Tag[] | ((argument: Argument) => readonly Tag[])) =>
  (_answer: unknown, error: unknown, argument: Argument): readonly Tag[] => {
    if (error && !isLost(error) && !isGone(error)) return []
    return typeof tags === 'function' ? tags(argument) : tags
  }
