import { useCallback } from 'react'
import { useToggleFavouriteRecipe } from '@/common/recipes'
import { translate } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { CustomToast } from '@/ui'

/** What the hearts of a list do. `onRemoved` hears of a favourite that is one no longer. */
export function useFavouriteHearts(source: string, onRemoved?: (recipe: RecipeCard) => void) {
  const toggle = useToggleFavouriteRecipe(source)
  return useCallback(
    async (recipe: RecipeCard, isFavourite: boolean) => {
      const isSaved = await toggle({ ...recipe, isFavourite })
      if (!isSaved) CustomToast.show({ type: 'error', text1: translate('library.errorTitle') })
      else if (isFavourite) onRemoved?.(recipe)
    },
    [toggle, onRemoved],
  )
}
