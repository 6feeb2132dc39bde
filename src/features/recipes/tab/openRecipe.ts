/*
 * Opens the details of a recipe within the recipes route, handing over the whole card.
 */
import { navigate, Routes } from '@/core/navigation'
import type { RecipeCard } from '@/model/records'

export const openRecipe = (recipe: RecipeCard): void =>
  navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipe })
