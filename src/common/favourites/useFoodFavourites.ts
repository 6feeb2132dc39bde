import { weakMapMemoize } from '@reduxjs/toolkit'
import { useCallback } from 'react'
import { POSTHOG_EVENTS, trackAddFavourite, trackPostHog, trackRemoveFavourite } from '@/core/reports'
import { favouritesApi, sharedByTiles, useShared } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import type { KnownFood } from '@/model/foods'

const { getFavourites, createFavourite, deleteFavourite } = favouritesApi.endpoints

const idsIn = weakMapMemoize(
  (answer: { foods?: { foodId: string }[] } | undefined): ReadonlySet<string> =>
    new Set(answer?.foods?.map(({ foodId }) => foodId)),
)

const favourites = sharedByTiles({ getFavourites: (babyId) => getFavourites.initiate(babyId) }, (state, babyId) =>
  idsIn(getFavourites.select(babyId)(state).data),
)

/** The ids of the active baby's favourites. */
export const useFavouriteIds = (): ReadonlySet<string> => useShared(favourites, (ids) => ids)

/** Whether a food is a favourite of the active baby. Draws again only when this food changes. */
export const useIsFavourite = (foodId: string | undefined): boolean =>
  useShared(favourites, (ids) => foodId !== undefined && ids.has(foodId))

/**
 * Makes a food a favourite or takes the mark away. Resolves to false when the service refused, by which time the heart
 * is back as it was; the caller tells the parent. `source` says where the heart sits; without it product analytics
 * hears nothing.
 */
export function useToggleFavourite(source?: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  return useCallback(
    async (food: KnownFood | undefined, isFavourite: boolean): Promise<boolean> => {
      if (!babyId || !food?.id) return false
      const change = (isFavourite ? deleteFavourite : createFavourite).initiate({ babyId, food }, { track: false })
      const { error } = await store.dispatch(change)
      const track = isFavourite ? trackRemoveFavourite : trackAddFavourite
      track(food.title)
      if (source) {
        const event = isFavourite ? POSTHOG_EVENTS.foodFavoritesRemoved : POSTHOG_EVENTS.foodFavoritesAdded
        trackPostHog(event, { source, foodName: food.title })
      }
      return !error
    },
    [babyId, source],
  )
}

/** The heart of one food. */
export function useFoodFavourites({ food, source }: { food?: KnownFood; source?: string }) {
  const isFavourite = useIsFavourite(food?.id)
  const toggle = useToggleFavourite(source)
  return { isFavourite, apiToggleFavourite: () => toggle(food, isFavourite) }
}
