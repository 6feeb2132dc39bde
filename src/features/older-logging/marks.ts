import { useIsFavourite } from '@/common/favourites'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { trackAddFavourite, trackRemoveFavourite } from '@/core/reports'
import { bookmarksApi, favouritesApi, useGetBookmarksForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { isOwnFood, type PickedFood } from '@/model/foods'
import type { Told } from './told'

const { createFavourite, deleteFavourite } = favouritesApi.endpoints
const { createBookmark, deleteBookmark } = bookmarksApi.endpoints

/** What the baby's lists say of a food. One that the parent typed in stands in none. */
export function useMarks(food: PickedFood) {
  const id = isOwnFood(food) ? undefined : food.id
  const isFavourite = useIsFavourite(id)
  const { isForLater } = useGetBookmarksForBabyQuery(useAppSelector(selectActiveBabyId), {
    selectFromResult: ({ currentData }) => ({ isForLater: Boolean(id && currentData?.includes(id)) }),
  })
  return { isFavourite, isForLater }
}

export type Marks = ReturnType<typeof useMarks>

/**
 * Only what the parent has changed of what they `found` is written: the other parent, or a list that came late, may know
 * better. The questions of a first log report their answers themselves.
 */
export async function writeMarks(
  babyId: string,
  food: PickedFood,
  told: Told,
  found: Marks,
  isFirst = false,
): Promise<void> {
  const { isFavourite, isForLater } = told
  const { dispatch } = store
  const writes: Promise<boolean>[] = []
  const write = async (about: Subject, sent: PromiseLike<{ error?: unknown }>) =>
    tellIfRefused(!(await sent).error, about)
  if (isFavourite !== undefined && isFavourite !== found.isFavourite) {
    const change = (isFavourite ? createFavourite : deleteFavourite).initiate({ babyId, food })
    writes.push(write(`heart ${food.id}`, dispatch(change)))
    if (!isFirst) (isFavourite ? trackAddFavourite : trackRemoveFavourite)(food.title)
  }
  if (isForLater !== undefined && isForLater !== found.isForLater) {
    const mark = { babyId, foodId: food.id, titleForAnalytics: food.title }
    writes.push(write(`later ${food.id}`, dispatch((isForLater ? createBookmark : deleteBookmark).initiate(mark))))
  }
  await Promise.all(writes)
}
