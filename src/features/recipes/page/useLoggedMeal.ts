/*
 * Turns the recipe of the page into the subject that logging works with: its id, title, foods and
 * a heart to read and change.
 */
import type { LoggedSubject } from '@/common/logging'
import { openRecipesTab, useIsFavouriteRecipe, useToggleFavouriteRecipe } from '@/common/recipes'
import type { Recipe } from './useRecipe'

/** The recipe on show, as its logs know it. */
export function useLoggedMeal({ id, title, shownTitle, content }: Recipe): LoggedSubject {
  const isFavourite = useIsFavouriteRecipe(id)
  const toggle = useToggleFavouriteRecipe()
  return {
    trackerType: 'Meal',
    id,
    title: shownTitle,
    foods: content?.foodsInRecipeCollection ?? [],
    heart: {
      isFavourite,
      // toggle takes the state before the change, so wanting a heart passes isFavourite false.
      change: (isWanted) => toggle({ id, title: title || undefined, isFavourite: !isWanted }),
      openFavourites: () => openRecipesTab('favorites'),
    },
  }
}
