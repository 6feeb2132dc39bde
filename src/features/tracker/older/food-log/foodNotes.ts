import { type PickedFood, storedIdOf } from '@/model/foods'
import type { FoodLog } from '@/model/logs'

export type FoodNote = { id: string; calendarKey: string; text: string }

/**
 * What was noted with a food, newest day first. All foods that parents typed in are stored as one: under a title stand
 * its own notes and those without any, and under the one food itself all of them, each with its title.
 */
export const notesOfFood = (logs: readonly FoodLog[], food: PickedFood): FoodNote[] =>
  logs
    .filter(({ foodId, customTitle, note }) => {
      const isOther = food.isCustom && customTitle !== undefined && customTitle !== food.title
      return foodId === storedIdOf(food) && !isOther && note.trim()
    })
    .map(({ id, calendarKey, customTitle, note }) => ({
      id,
      calendarKey,
      text: food.isCustom || customTitle === undefined ? note : `${customTitle}: ${note}`,
    }))
    .sort((one, other) => other.calendarKey.localeCompare(one.calendarKey))
