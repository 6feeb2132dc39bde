import { useCallback, useMemo } from 'react'
import { POSTHOG_EVENTS, trackAddFavourite, trackPostHog, trackRemoveFavourite } from '@/core/reports'
import { useCreateFavouriteMutation, useDeleteFavouriteMutation, useGetFavouritesQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { KnownFood } from '@/model/foods'

/** The ids of the active baby's favourites: a list reads them once for all its hearts. */
export function useFavouriteIds(): ReadonlySet<string> {
  const { currentData } = useGetFavouritesQuery(useAppSelector(selectActiveBabyId))
  return useMemo(() => new Set(currentData?.foods?.map(({ foodId }) => foodId)), [currentData])
}

/** Whether a food is a favourite of the active baby. */
export function useIsFavourite(foodId: string | undefined): boolean {
  const babyId = useAppSelector(selectActiveBabyId)
  const { isFavourite } = useGetFavouritesQuery(babyId, {
    // Draws again only when this food changes.
    selectFromResult: ({ currentData }) => ({
      isFavourite: Boolean(foodId && currentData?.foods?.some((mark) => mark.foodId === foodId)),
    }),
  })
  return isFavourite
}

/**
 * Makes a food a favourite or takes the mark away. Resolves to false when the service refused, by which time the heart
 * is back as it was; the caller tells the parent. `source` says where the heart sits; without it product analytics
 * hears nothing.
 */
export function useToggleFavourite(source?: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  const [createFavourite] = useCreateFavouriteMutation()
  const [deleteFavourite] = useDeleteFavouriteMutation()

  return useCallback(
    async (food: KnownFood | undefined, isFavourite: boolean): Promise<boolean> => {
      if (!babyId || !food?.id) return false
      const { error } = await (isFavourite ? deleteFavourite : createFavourite)({ babyId, food })
      const track = isFavourite ? trackRemoveFavourite : trackAddFavourite
      track(food.title)
      if (source) {
        const event = isFavourite ? POSTHOG_EVENTS.foodFavoritesRemoved : POSTHOG_EVENTS.foodFavoritesAdded
        trackPostHog(event, { source, foodName: food.title })
      }
      return !error
    },
    [babyId, source, createFavourite, deleteFavourite],
  )
}

/** The heart of one food. */
export function useFoodFavourites({ food, source }: { food?: KnownFood; source?: string }) {
  const isFavourite = useIsFavourite(food?.id)
  const toggle = useToggleFavourite(source)
  return { isFavourite, apiToggleFavourite: () => toggle(food, isFavourite) }
}
