import { POSTHOG_EVENTS, trackAddFavourite, trackPostHog, trackRemoveFavourite } from '@/core/reports'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { KnownFood } from '../knownFood'
import { useCreateFavouriteMutation, useDeleteFavouriteMutation, useGetFavouritesQuery } from './favouritesApi'

/** Whether a food is a favourite of the active baby. */
export function useIsFavourite(foodId: string | undefined): boolean {
  const babyId = useAppSelector(selectActiveBabyId)
  const { isFavourite } = useGetFavouritesQuery(babyId, {
    // A grid holds many hearts: each draws again only when its own food changes.
    selectFromResult: ({ currentData }) => ({
      isFavourite: Boolean(foodId && currentData?.foods?.some((mark) => mark.foodId === foodId)),
    }),
  })
  return isFavourite
}

type Options = {
  food?: KnownFood
  /** Where the heart sits; without it product analytics hears nothing. */
  source?: string
}

/**
 * The heart of one food. The toggle resolves to false when the service refused, by which time the heart is back as it
 * was; the caller tells the parent.
 */
export function useFoodFavourites({ food, source }: Options) {
  const babyId = useAppSelector(selectActiveBabyId)
  const isFavourite = useIsFavourite(food?.id)
  const [createFavourite] = useCreateFavouriteMutation()
  const [deleteFavourite] = useDeleteFavouriteMutation()

  async function apiToggleFavourite(): Promise<boolean> {
    if (!babyId || !food?.id) return false
    const { error } = await (isFavourite ? deleteFavourite : createFavourite)({ babyId, food })
    const track = isFavourite ? trackRemoveFavourite : trackAddFavourite
    track(food.title)
    if (source) {
      const event = isFavourite ? POSTHOG_EVENTS.foodFavoritesRemoved : POSTHOG_EVENTS.foodFavoritesAdded
      trackPostHog(event, { source, foodName: food.title })
    }
    return !error
  }

  return { isFavourite, apiToggleFavourite }
}
