/*
 * Builds the log of one food for the service, with a custom food's title written into the notes. A
 * note of nothing but blanks becomes empty; any other keeps its spaces.
 */
import { type PickedFood, storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'

interface ToldFood {
  food: PickedFood
  calendarKey: string
  ts: number
  note?: string
  reactions?: readonly string[]
  tryAgain?: boolean
}

/** A food as the service takes it. */
export const newFoodLog = ({ food, note = '', reactions = [], tryAgain = false, ...when }: ToldFood) => ({
  ...when,
  foodId: storedIdOf(food),
  notes: writeNotes({ customTitle: food.isCustom ? food.title : undefined, note: note.trim() ? note : '' }),
  reactions: [...reactions],
  tryAgain,
})
