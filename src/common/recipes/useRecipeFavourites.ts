import { useCallback, useMemo } from 'react'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import {
  type Known,
  known,
  useCreateRecipeFavouriteMutation,
  useDeleteRecipeFavouriteMutation,
  useGetRecipeFavouritesQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'

/** The active baby's favourite recipes: a list reads them once for all its hearts. */
export function useRecipeFavourites(): Known<ReadonlySet<string>> {
  const answer = useGetRecipeFavouritesQuery(useAppSelector(selectActiveBabyId))
  const ids = useMemo(() => answer.currentData && new Set(answer.currentData), [answer.currentData])
  return known({ ...answer, currentData: ids })
}

/** Whether a recipe is a favourite of the active baby. */
export function useIsFavouriteRecipe(id: string): boolean {
  const { isFavourite } = useGetRecipeFavouritesQuery(useAppSelector(selectActiveBabyId), {
    // Draws again only when this recipe changes.
    selectFromResult: ({ currentData }) => ({ isFavourite: currentData?.includes(id) ?? false }),
  })
  return isFavourite
}

type Favourite = { id: string; title?: string; isFavourite: boolean }

/**
 * Makes a recipe a favourite or takes the mark away. Resolves to false when the service refused, by which time the heart
 * is back as it was; the caller tells the parent. `source` says where the heart sits; without it analytics hear nothing.
 */
export function useToggleFavouriteRecipe(source?: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  const [create] = useCreateRecipeFavouriteMutation()
  const [remove] = useDeleteRecipeFavouriteMutation()

  return useCallback(
    async ({ id, title = 'unknown', isFavourite }: Favourite): Promise<boolean> => {
      if (!babyId || !id) return true
      const { error } = await (isFavourite ? remove : create)({ babyId, recipeId: id })
      if (source) {
        const event = isFavourite ? POSTHOG_EVENTS.mealFavoriteRemoved : POSTHOG_EVENTS.mealFavoriteAdded
        trackPostHog(event, { source, recipeName: title })
      }
      return !error
    },
    [babyId, source, create, remove],
  )
}
