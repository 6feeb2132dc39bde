import { customFoodTitles } from '@/core/rest'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { TrackedFood } from '@/model/logs'

/** How many foods a baby has tried. The food that stands for typed ones counts along with each of them. */
export function countFoodsTried(triedIds: readonly string[] = [], foods?: readonly TrackedFood[]): number {
  const hasCustomFoods = foods && triedIds.includes(OTHER_FOOD_ID_CONTENTFUL)
  return triedIds.length + (hasCustomFoods ? customFoodTitles(foods).length : 0)
}
