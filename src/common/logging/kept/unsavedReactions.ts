import { weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { Kept, KeptLogs } from './slice'

export type UnsavedReactions = { id: string; foodId: string; reactions: readonly string[] }

type Reacted = { foodIds: readonly string[]; reactions?: readonly string[] }

const added = ({ reactions: before }: { reactions: readonly string[] }, { reactions }: { reactions?: string[] }) =>
  reactions?.filter((reaction) => !before.includes(reaction))

function reactedTo(kept: Kept): readonly Reacted[] {
  switch (kept.write) {
    case 'createLog':
      return [{ foodIds: [kept.args.foodId], reactions: kept.args.reactions }]
    case 'createLogs':
      return kept.args.logs.map(({ foodId, reactions }) => ({ foodIds: [foodId], reactions }))
    case 'logCustomizedRecipe':
      return [{ foodIds: kept.args.foodReactionsIds ?? [], reactions: kept.args.reactions }]
    case 'changeFoodLog':
      return [{ foodIds: [kept.args.seen.foodId], reactions: added(kept.args.seen, kept.args.changes) }]
    case 'changeMealLog':
      return [
        {
          foodIds: kept.args.seen.customFoodIds.map(({ id }) => id),
          reactions: added(kept.args.seen, kept.args.changes),
        },
      ]
    default:
      return []
  }
}

const reactionsIn = weakMapMemoize(
  (logs: KeptLogs, owner: string | null, babyId: string): readonly UnsavedReactions[] =>
    Object.values(logs)
      .filter((kept) => kept.owner === owner && kept.args.babyId === babyId)
      .flatMap((kept) =>
        reactedTo(kept).flatMap(({ foodIds, reactions = [] }, position) =>
          foodIds
            // Nobody knows what is in a food that the parent typed in.
            .filter((foodId) => reactions.length > 0 && foodId !== OTHER_FOOD_ID_CONTENTFUL)
            .map((foodId) => ({ id: `${kept.id} ${position} ${foodId}`, foodId, reactions })),
        ),
      ),
)

/** The reactions in logs of a baby that aren't stored yet. They count as much as those that are. */
export const selectUnsavedReactions = ({ keptLogs, user }: RootState, babyId: string): readonly UnsavedReactions[] =>
  reactionsIn(keptLogs, user.id, babyId)
