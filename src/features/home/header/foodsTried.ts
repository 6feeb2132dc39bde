import { OTHER_FOOD_ID_CONTENTFUL } from '@/core/constants'
import type { TrackedFood } from '@/core/rest'

const FREE_TEXT = 'CUSTOM_FOOD#'

/** The foods that parents typed themselves; they are all logged under one food, with their title in the notes. */
function freeTextTitles(foods: readonly TrackedFood[]): Set<string> {
  const logs = foods.find(({ foodId }) => foodId === OTHER_FOOD_ID_CONTENTFUL)?.logs ?? {}
  const notes = Object.values(logs).map(({ M }) => M.notes?.S ?? '')
  return new Set(notes.filter((text) => text.startsWith(FREE_TEXT)).map((text) => text.split('#')[1] ?? ''))
}

/** How many foods a baby has tried. The food that stands for typed ones counts along with each of them. */
export function countFoodsTried(triedIds: readonly string[] = [], foods?: readonly TrackedFood[]): number {
  const hasFreeText = foods && triedIds.includes(OTHER_FOOD_ID_CONTENTFUL)
  return triedIds.length + (hasFreeText ? freeTextTitles(foods).size : 0)
}
