import { type Known, known } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { cachedSearchApi } from './cache'
import type { FoodType } from './foods/options'
import { searchLanguage } from './language'
import type { RecipeCategory } from './recipes/options'

const { foodTypes, recipeCategories } = cachedSearchApi.endpoints

/** The food types that a filter form offers, in the language in force. */
export const useFoodTypes = (): Known<FoodType[]> =>
  known(foodTypes.useQuery({ locale: useAppSelector(searchLanguage) }))

export const useRecipeCategories = (): Known<RecipeCategory[]> =>
  known(recipeCategories.useQuery({ locale: useAppSelector(searchLanguage) }))
