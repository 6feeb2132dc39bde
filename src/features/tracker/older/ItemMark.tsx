import { ReactionBadge } from '@/common/babies'
import type { TrackerSelectedFood } from '../wizards/chosenFoods'

/** Of a food or a meal that the baby is allergic to. */
export const ItemMark = ({ item }: { item: TrackerSelectedFood }) =>
  item.contains ? <ReactionBadge meal={{ allergens: item.contains }} /> : <ReactionBadge food={item} />
