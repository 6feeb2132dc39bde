import type { NewMealLog } from '@/core/rest'
import { type FoodToJudge, possibleAllergensIn } from '@/model/allergens'

export const hasAllergen = (food: FoodToJudge) => possibleAllergensIn(food).length > 0

/** The foods that may have caused a reaction to a meal, each once. */
export const suspectsAmong = (foods: readonly (FoodToJudge & { id: string })[]): string[] => [
  ...new Set(foods.filter(hasAllergen).map(({ id }) => id)),
]

/** Whether a meal has a reaction, and nobody has said yet to which of its foods. */
export const lacksSuspects = ({ reactions, customFoodIds, foodReactionsIds }: NewMealLog): boolean =>
  Boolean(reactions?.length) && !customFoodIds && !foodReactionsIds
