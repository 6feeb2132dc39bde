import type { NewMealLog } from '@/core/rest'
import { type PickedFood, storedIdOf } from '@/model/foods'
import { suspectsAmong } from './suspects'

interface ToldMeal extends Pick<NewMealLog, 'recipeId' | 'calendarKey' | 'ts'> {
  note?: string
  reactions?: readonly string[]
  eaten: readonly PickedFood[]
}

/** A meal as the service takes it; what the parent said nothing about is left out. */
export function newMealLog({ note = '', reactions = [], eaten, ...meal }: ToldMeal): NewMealLog {
  return {
    ...meal,
    notes: note.trim() ? note : undefined,
    reactions: reactions.length > 0 ? [...reactions] : undefined,
    customFoodIds: eaten.map((food) => ({ id: storedIdOf(food), title: food.title })),
    foodReactionsIds: suspectsAmong(eaten),
  }
}
