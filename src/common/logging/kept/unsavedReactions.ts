import { weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { selectTyped } from './forms'
import { partsOf } from './parts'
import type { Kept } from './slice'

/** After a food, or after a meal as long as nobody knows which foods are in it. */
export type UnsavedReactions = { id: string; foodId?: string; recipeId?: string; reactions: readonly string[] }

const reactionsIn = weakMapMemoize((logs: readonly Kept[], babyId: string): readonly UnsavedReactions[] =>
  logs
    .filter(({ args }) => args.babyId === babyId)
    .flatMap((kept) =>
      partsOf(kept).flatMap(({ foodIds, recipeId, reactions = [] }, position): UnsavedReactions[] => {
        if (reactions.length === 0) return []
        const id = `${kept.id} ${position}`
        if (recipeId) return [{ id, recipeId, reactions }]
        // Nobody knows what is in a food that the parent typed in.
        const known = foodIds.filter((foodId) => foodId !== OTHER_FOOD_ID_CONTENTFUL)
        return known.map((foodId) => ({ id: `${id} ${foodId}`, foodId, reactions }))
      }),
    ),
)

/** The reactions in logs of a baby that no list of logs tells of yet. They count as much as those that it does. */
export const selectUnsavedReactions = (state: RootState, babyId: string): readonly UnsavedReactions[] =>
  reactionsIn(selectTyped(state), babyId)
