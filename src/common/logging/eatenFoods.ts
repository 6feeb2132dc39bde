/*
 * Joins a meal's own foods with the added ones and narrows them to the ticked ones.
 */
import type { PickedFood } from '@/model/foods'
import type { LogRecipe } from './logRecipe'
import type { LoggedSubject } from './subject'

/** The recipe's foods, then those that were added, each once. */
export const listedFoods = ({ foods }: LoggedSubject, { additionalFoods }: LogRecipe): PickedFood[] => [
  ...new Map([...foods, ...additionalFoods].map((food) => [food.id, food])).values(),
]

/**
 * Keeps the order of the list, not that of the ticking.
 */
export const eatenFoods = (subject: LoggedSubject, told: LogRecipe): PickedFood[] =>
  listedFoods(subject, told).filter(({ id }) => told.selectedFoodIds.includes(id))
