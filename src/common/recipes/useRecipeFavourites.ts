import { weakMapMemoize } from '@reduxjs/toolkit'
import { useCallback } from 'react'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type Known, known, recipesApi, sharedByTiles, useGetRecipeFavouritesQuery, useShared } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'

/** The active baby's favourite recipes: a list reads them once for all its hearts. */
export function useRecipeFavourites(): Known<ReadonlySet<string>> {
  const answer = useGetRecipeFavouritesQuery(useAppSelector(selectActiveBabyId))
  return known({ ...answer, currentData: answer.currentData && idsIn(answer.currentData) })
}

const { getRecipeFavourites, createRecipeFavourite, deleteRecipeFavourite } = recipesApi.endpoints

const idsIn = weakMapMemoize((ids: readonly string[] | undefined): ReadonlySet<string> => new Set(ids))

const favourites = sharedByTiles(
  { getRecipeFavourites: (babyId) => getRecipeFavourites.initiate(babyId) },
  (state, babyId) => idsIn(getRecipeFavourites.select(babyId)(state).data),
)

/** Whether a recipe is a favourite of the active baby. Draws again only when this recipe changes. */
export const useIsFavouriteRecipe = (id: string): boolean => useShared(favourites, (ids) => ids.has(id))

type Favourite = { id: string; title?: string; isFavourite: boolean }

/**
 * Makes a recipe a favourite or takes the mark away. Resolves to false when the service refused, by which time the heart
 * is back as it was; the caller tells the parent. `source` says where the heart sits; without it analytics hear nothing.
 */
export function useToggleFavouriteRecipe(source?: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  return useCallback(
    async ({ id, title = 'unknown', isFavourite }: Favourite): Promise<boolean> => {
      if (!babyId || !id) return true
      const change = isFavourite ? deleteRecipeFavourite : createRecipeFavourite
      const { error } = await store.dispatch(change.initiate({ babyId, recipeId: id }, { track: false }))
      if (source) {
        const event = isFavourite ? POSTHOG_EVENTS.mealFavoriteRemoved : POSTHOG_EVENTS.mealFavoriteAdded
        trackPostHog(event, { source, recipeName: title })
      }
      return !error
    },
    [babyId, source],
  )
}
