import type { NewMealLog } from '@/core/rest'
import { type FoodToJudge, mayContainAllergen } from '@/model/allergens'

/** The foods that may have caused a reaction to a meal, each once: also those of which nobody knows what is in them. */
export const suspectsAmong = (foods: readonly (FoodToJudge & { id: string })[]): string[] => [
  ...new Set(foods.filter((food) => !food.isCustom && mayContainAllergen(food)).map(({ id }) => id)),
]

/** Whether a meal has a reaction, and nobody has said yet to which of its foods. */
export const lacksSuspects = ({ reactions, customFoodIds, foodReactionsIds }: NewMealLog): boolean =>
  Boolean(reactions?.length) && !customFoodIds && !foodReactionsIds
