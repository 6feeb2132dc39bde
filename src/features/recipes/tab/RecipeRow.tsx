import type { ComponentProps } from 'react'
import { MealsStrip, type useMealMarks } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { openRecipe } from './openRecipe'
import { RecipeItem } from './RecipeItem'

interface RecipeRowProps extends Pick<ComponentProps<typeof RecipeItem>, 'toggleFavourite' | 'onRemove'> {
  recipes: readonly RecipeCard[]
  /** Read once for all rows. */
  marksOf: ReturnType<typeof useMealMarks>['marksOf']
}

/** Small cards of recipes in a row that is swiped. */
export const RecipeRow = ({ recipes, marksOf, ...actions }: RecipeRowProps) => (
  <MealsStrip
    recipes={recipes}
    renderItem={(recipe) => (
      <RecipeItem size="sm" recipe={recipe} {...marksOf(recipe)} {...actions} onPress={openRecipe} />
    )}
  />
)
