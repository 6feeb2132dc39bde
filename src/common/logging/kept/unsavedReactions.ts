import { weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { selectKept } from './forms'
import { partsOf } from './parts'
import type { Kept } from './slice'

export type UnsavedReactions = { id: string; foodId: string; reactions: readonly string[] }

const reactionsIn = weakMapMemoize((logs: readonly Kept[], babyId: string): readonly UnsavedReactions[] =>
  logs
    .filter(({ args }) => args.babyId === babyId)
    .flatMap((kept) =>
      partsOf(kept).flatMap(({ foodIds, reactions = [] }, position) =>
        foodIds
          // Nobody knows what is in a food that the parent typed in.
          .filter((foodId) => reactions.length > 0 && foodId !== OTHER_FOOD_ID_CONTENTFUL)
          .map((foodId) => ({ id: `${kept.id} ${position} ${foodId}`, foodId, reactions })),
      ),
    ),
)

/** The reactions in logs of a baby that aren't stored yet. They count as much as those that are. */
export const selectUnsavedReactions = (state: RootState, babyId: string): readonly UnsavedReactions[] =>
  reactionsIn(selectKept(state), babyId)
