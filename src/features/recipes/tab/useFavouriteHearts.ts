import { useCallback } from 'react'
import { useToggleFavouriteRecipe } from '@/common/recipes'
import { tellIfRefused } from '@/common/tellIfRefused'
import type { RecipeCard } from '@/model/records'

/** What the hearts of a list do. `onRemoved` hears of a favourite that is one no longer. */
export function useFavouriteHearts(source: string, onRemoved?: (recipe: RecipeCard) => void) {
  const toggle = useToggleFavouriteRecipe(source)
  return useCallback(
    async (recipe: RecipeCard, isFavourite: boolean) => {
      const isSaved = await toggle({ ...recipe, isFavourite })
      tellIfRefused(isSaved, `heart ${recipe.id}`)
      if (isSaved && isFavourite) onRemoved?.(recipe)
    },
    [toggle, onRemoved],
  )
}
