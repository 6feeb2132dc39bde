import type { NewMealLog } from '@/core/rest'
import { type FoodToJudge, mayContainAllergen } from '@/model/allergens'

/** What nobody knows the allergens of may have caused a reaction, too; its page may tell. */
export const isSuspect = (food: FoodToJudge) => !food.isCustom && mayContainAllergen(food)

/** The foods that may have caused a reaction to a meal, each once. */
export const suspectsAmong = (foods: readonly (FoodToJudge & { id: string })[]): string[] => [
  ...new Set(foods.filter(isSuspect).map(({ id }) => id)),
]

/** Whether a meal has a reaction, and nobody has said yet to which of its foods. */
export const lacksSuspects = ({ reactions, customFoodIds, foodReactionsIds }: NewMealLog): boolean =>
  Boolean(reactions?.length) && !customFoodIds && !foodReactionsIds
