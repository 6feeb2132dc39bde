import { type Known, known } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { cachedSearchApi } from './cache'
import type { FoodFilterOptions } from './foods/options'
import { searchLanguage } from './language'
import type { RecipeFilterOptions } from './recipes/options'

const { foodFilters, recipeFilters } = cachedSearchApi.endpoints

/** What the food filter forms offer, in the language in force. */
export const useFoodFilters = (): Known<FoodFilterOptions> =>
  known(foodFilters.useQuery({ locale: useAppSelector(searchLanguage) }))

/** What the recipe filter forms offer. */
export const useRecipeFilters = (): Known<RecipeFilterOptions> =>
  known(recipeFilters.useQuery({ locale: useAppSelector(searchLanguage) }))
