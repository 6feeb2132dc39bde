import type { RootState } from '@/core/store'
import { selectOutbox } from './forms'
import { itemsOf } from './items'

/** Whether the parent has typed in a food of this title, in a log of a baby that no list of logs tells of yet. */
export const isOwnFoodWaiting = (state: RootState, babyId: string, title: string): boolean =>
  selectOutbox(state).some(
    (kept) => kept.args.babyId === babyId && itemsOf(kept).some(({ ownFoods }) => ownFoods?.includes(title)),
  )
