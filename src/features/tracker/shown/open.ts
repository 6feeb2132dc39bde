/*
 * Opens the details of a food or meal; a food that isn't loaded yet opens nothing.
 */
import { navigate, Routes } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'

export const openFood = (food: PickedFood | undefined) => {
  if (food) navigate(Routes.food, { screen: Routes.foodDetails, params: food })
}

export const openMeal = (id: string) => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id } })
