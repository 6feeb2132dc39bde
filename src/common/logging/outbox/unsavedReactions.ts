import { weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { selectOutbox } from './forms'
import { itemsOf } from './items'
import type { OutboxLog } from './slice'

interface UnsavedReactions {
  id: string
  reactions: readonly string[]
  /** Missing for a meal of which nobody knows the foods yet. */
  foodId?: string
  allergens: OutboxLog['allergens']
}

const reactionsIn = weakMapMemoize((logs: readonly OutboxLog[], babyId: string): readonly UnsavedReactions[] =>
  logs
    .filter(({ args }) => args.babyId === babyId)
    .flatMap((kept) =>
      itemsOf(kept).flatMap(({ foodIds = [undefined], reactions = [] }, position) =>
        foodIds
          // Nobody knows what is in a food that the parent typed in.
          .filter((foodId) => reactions.length > 0 && foodId !== OTHER_FOOD_ID_CONTENTFUL)
          .map((foodId) => ({
            id: `${kept.id} ${position} ${foodId}`,
            foodId,
            reactions,
            allergens: kept.allergens,
          })),
      ),
    ),
)

/** The reactions in logs of a baby that no list of logs tells of yet. They count as much as those that it does. */
export const selectUnsavedReactions = (state: RootState, babyId: string): readonly UnsavedReactions[] =>
  reactionsIn(selectOutbox(state), babyId)
