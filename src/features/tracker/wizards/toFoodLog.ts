import type { NewFoodLog } from '@/core/rest'
import { storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import type { BegunLog, Settled } from './begun'
import type { TrackerSelectedFood } from './chosenFoods'

/** One food of a wizard as the service takes it. */
export const toFoodLog = (food: TrackerSelectedFood, { babyId, calendarKey, ts }: Settled<BegunLog>): NewFoodLog => ({
  babyId,
  foodId: storedIdOf(food),
  date: calendarKey,
  calendarKey,
  ts,
  notes: food.isCustom
    ? writeNotes({ customTitle: food.title, note: food.notes?.trim() ? food.notes : '' })
    : (food.notes ?? ''),
  reactions: food.reactions ?? [],
  tryAgain: false,
  favourite: false,
})
