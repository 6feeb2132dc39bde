/*
 * Draws one recipe card as a tile that opens the recipe when pressed.
 */
import { RecipeTile } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { openRecipe } from '../openRecipe'

export const renderMealTile = (recipe: RecipeCard) => (
  <RecipeTile {...recipe} allergens={recipe.allergens} onPress={() => openRecipe(recipe)} />
)
