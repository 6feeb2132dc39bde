/*
 * Turns a food into the subject that logging works with, pairing its names and picture with a way
 * to change and show its favourite state.
 */
import { useIsFavourite, useToggleFavourite } from '@/common/favourites'
import type { LoggedSubject } from '@/common/logging'
import { openTracker, Routes } from '@/core/navigation'
import type { Food } from './useFood'

/** The food on show, as its logs know it. What the parent typed in has no heart. */
export function useLoggedFood({ id, isOwn, isCustom, title, page, picture, attributes }: Food): LoggedSubject {
  const isFavourite = useIsFavourite(isOwn ? undefined : id)
  const toggle = useToggleFavourite()
  // Without a page picture, the food's own one stands in as the large size.
  const food = { id, title, isCustom: isOwn || isCustom, image: page?.image ?? { sizes: { lg: picture } }, attributes }
  return {
    trackerType: 'Food',
    id,
    title,
    customTitle: isOwn ? title : undefined,
    foods: [food],
    heart: isOwn
      ? undefined
      : {
          isFavourite,
          // The toggle takes the state before the change, hence the negation: wanting the food
          // passes false.
          change: (isWanted) => toggle({ ...food, categories: page?.categories }, !isWanted),
          openFavourites: () => openTracker(Routes.favourites),
        },
  }
}
