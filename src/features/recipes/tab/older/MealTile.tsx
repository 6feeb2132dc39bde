import { RecipeTile, useMealMarks } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { openRecipe } from '../openRecipe'

function MealTile({ recipe }: { recipe: RecipeCard }) {
  const { isBabyAllergic } = useMealMarks().marksOf(recipe)
  return <RecipeTile {...recipe} isBabyAllergic={isBabyAllergic} onPress={() => openRecipe(recipe)} />
}

export const renderMealTile = (recipe: RecipeCard) => <MealTile recipe={recipe} />
