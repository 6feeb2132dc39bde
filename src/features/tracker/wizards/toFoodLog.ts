import { newFoodLog } from '@/common/logging/newFoodLog'
import type { NewFoodLog } from '@/core/rest'
import type { BegunLog, Settled } from './begun'
import type { TrackerSelectedFood } from './chosenFoods'

/** One food of a wizard as the service takes it. */
export const toFoodLog = (food: TrackerSelectedFood, { babyId, calendarKey, ts }: Settled<BegunLog>): NewFoodLog => ({
  ...newFoodLog({ food, calendarKey, ts, note: food.notes, reactions: food.reactions }),
  babyId,
  date: calendarKey,
  favourite: false,
})
