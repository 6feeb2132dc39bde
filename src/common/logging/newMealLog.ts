import type { NewMealLog } from '@/core/rest'
import { possibleAllergensIn } from '@/model/allergens'
import { type PickedFood, storedIdOf } from '@/model/foods'

interface ToldMeal extends Pick<NewMealLog, 'recipeId' | 'calendarKey' | 'ts'> {
  note?: string
  reactions?: readonly string[]
  eaten: readonly PickedFood[]
}

export const hasAllergen = (food: PickedFood) => possibleAllergensIn(food).length > 0

/** A meal as the service takes it; what the parent said nothing about is left out. */
export function newMealLog({ note = '', reactions = [], eaten, ...meal }: ToldMeal): NewMealLog {
  const withAllergens = eaten.filter(hasAllergen)
  return {
    ...meal,
    notes: note.trim() || undefined,
    reactions: reactions.length > 0 ? [...reactions] : undefined,
    customFoodIds: eaten.map((food) => ({ id: storedIdOf(food), title: food.title })),
    foodReactionsIds: withAllergens.length > 0 ? withAllergens.map(({ id }) => id) : undefined,
  }
}
