import type { ComponentProps } from 'react'
import { MealsNotKnown, MealsStrip, useMealMarks } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { openRecipe } from './openRecipe'
import { RecipeItem } from './RecipeItem'

type Actions = Pick<ComponentProps<typeof RecipeItem>, 'toggleFavourite' | 'onRemove'>

/** Small cards of recipes in a row that is swiped. */
export function RecipeRow({ recipes, ...actions }: Actions & { recipes: readonly RecipeCard[] }) {
  const { marksOf, contents } = useMealMarks(recipes)
  return (
    <>
      <MealsNotKnown contents={contents} />
      <MealsStrip
        recipes={recipes}
        renderItem={(recipe) => (
          <RecipeItem size="sm" recipe={recipe} {...marksOf(recipe)} {...actions} onPress={openRecipe} />
        )}
      />
    </>
  )
}
