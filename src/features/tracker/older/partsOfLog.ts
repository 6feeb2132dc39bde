import type { WatchBadges } from '@/common/milestones'
import type { LoggedType } from '@/core/navigation'
import type { AnsweredFood } from '@/core/rest'
import { firstWords } from '@/model/texts'
import type { BegunLog, Settled } from '../wizards/begun'
import { type ChosenFoods, idsOf, type TrackerSelectedFood, titlesOf } from '../wizards/chosenFoods'
import { type Part, partOf } from '../wizards/parts'
import { toFoodLog } from '../wizards/toFoodLog'

/** In the older experience foods, meals and notes take one way. */
export type OlderLog = BegunLog &
  ChosenFoods & {
    type: LoggedType
    /** Of the day alone. */
    note: string
  }

/** What is sent of a log from the older tracker. Foods and meals that the parent typed in go by themselves. */
export function partsOfLog(log: Settled<OlderLog>, watchBadges: WatchBadges): Part[] {
  const { type, note, selectedFoods, babyId, calendarKey, ts } = log
  if (type === 'note') {
    return [
      partOf('logNote', { babyId, notes: note, calendarKey, ts }, { key: 'note', ids: [], title: firstWords(note) }),
    ]
  }
  const known = selectedFoods.filter(({ isCustom }) => !isCustom)
  const own = selectedFoods.filter(({ isCustom }) => isCustom)
  const logsOf = (foods: TrackerSelectedFood[]) => ({ babyId, logs: foods.map((food) => toFoodLog(food, log)) })
  const named = (key: string, items: TrackerSelectedFood[]) => ({ key, ids: idsOf(items), title: titlesOf(items) })
  const watch = () => {
    const showBadges = watchBadges()
    return ({ data }: { data?: readonly AnsweredFood[] }) => showBadges(data)
  }
  const watched = { ...named('known', known), watch }
  return [
    ...(known.length === 0
      ? []
      : [
          type === 'meal'
            ? partOf('logRecipes', { babyId, recipes: known.map((meal) => toMealLog(meal, log)) }, watched)
            : partOf('createLogs', logsOf(known), watched),
        ]),
    ...(own.length === 0 ? [] : [partOf('createLogs', logsOf(own), named('own', own))]),
  ]
}

/** A meal's note stands among the notes of its day, and says there to which meal it belongs. */
const toMealLog = ({ id, title, notes }: TrackerSelectedFood, { calendarKey, ts }: Settled<OlderLog>) => ({
  id,
  calendarKey,
  ts,
  notes: notes?.trim() ? `${title}: ${notes}` : '',
})
