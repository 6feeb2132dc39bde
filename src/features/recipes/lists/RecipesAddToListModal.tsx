/*
 * Takes the recipe's id from the route and wraps the add-to-list form in a modal page.
 */
import { Routes, useParams } from '@/core/navigation'
import { ModalPage } from '@/ui'
import { RecipesAddToListForm } from './RecipesAddToListForm'

export function RecipesAddToListModal() {
  const { recipeId } = useParams(Routes.recipesAddToListModal)
  return (
    <ModalPage>
      <RecipesAddToListForm recipeId={recipeId} />
    </ModalPage>
  )
}
