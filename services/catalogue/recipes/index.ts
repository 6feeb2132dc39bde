/*
 * Joins the themed meal lists into one array of finished recipes, and passes on the categories,
 * embedded data, videos and series.
 */
import type { Recipe } from '../types'
import { allergenFreeMeals } from './allergen-free-meals'
import { dairyMeals } from './dairy-meals'
import { eggMeals } from './egg-meals'
import { familyMeals } from './family-meals'
import { firstBites } from './first-bites'
import { nutMeals } from './nut-meals'
import { peanutAndSeedMeals } from './peanut-and-seed-meals'
import { seaMeals } from './sea-meals'
import { snacksAndBreakfasts } from './snacks-and-breakfasts'
import { wheatAndSoyMeals } from './wheat-and-soy-meals'

export { recipeCategories } from './categories'
export { recipeEmbedded, recipeVideos } from './embedded'
export { series } from './series'

/**
 * Entries are functions until this map calls each with its zero-based place in the joined list, so
 * inserting a meal shifts every later position.
 */
export const recipes: Recipe[] = [
  ...firstBites,
  ...snacksAndBreakfasts,
  ...eggMeals,
  ...familyMeals,
  ...dairyMeals,
  ...peanutAndSeedMeals,
  ...wheatAndSoyMeals,
  ...seaMeals,
  ...nutMeals,
  ...allergenFreeMeals,
].map((build, position) => build(position))
