import type { NewFoodLog } from '@/core/rest'
import { storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import type { momentOf } from './day'
import type { TrackerSelectedFood } from './foodLog'

type Moment = ReturnType<typeof momentOf>

/** One food of a wizard as the service takes it. */
export const toFoodLog = (food: TrackerSelectedFood, babyId: string, { calendarKey, ts }: Moment): NewFoodLog => ({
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
