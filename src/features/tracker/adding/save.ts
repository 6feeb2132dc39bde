/*
 * Sends a finished log to the service and tells whether all of it was stored. A note is one
 * request. Foods and meals take up to two, first the items that are not custom and then the custom
 * ones. Each stored part is reported through `onStored` at once, so the caller knows what went
 * through even when the result is false.
 */
import { watchBadges } from '@/common/milestones'
import { trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { TrackerSelectedFood } from '../wizards/chosenFoods'
import { toFoodLog } from '../wizards/toFoodLog'
import type { SendLog } from '../wizards/useWizardSave'
import type { OlderLog } from './olderLog'

const { createLogs, logNote, logRecipes } = trackerApi.endpoints

/** A meal's note stands among the notes of its day, and says there to which meal it belongs. */
const toMealLog = ({ id, title, notes }: TrackerSelectedFood, moment: { calendarKey: string; ts: number }) => ({
  id,
  ...moment,
  notes: notes?.trim() ? `${title}: ${notes}` : '',
})

/** Saves everything that a parent is logging from the older tracker. */
export const saveTrackerLog: SendLog<OlderLog> = async (log, onStored) => {
  const { dispatch } = store
  const { type, note, selectedFoods, babyId, calendarKey, ts } = log
  if (type === 'note') {
    const { error } = await dispatch(logNote.initiate({ babyId, notes: note, calendarKey, ts }))
    if (!error) onStored([])
    return !error
  }

  const sendFoods = (foods: TrackerSelectedFood[]) =>
    dispatch(createLogs.initiate({ babyId, logs: foods.map((food) => toFoodLog(food, log)) }))
  const sendMeals = (meals: TrackerSelectedFood[]) =>
    dispatch(logRecipes.initiate({ babyId, recipes: meals.map((meal) => toMealLog(meal, { calendarKey, ts })) }))

  // With two listed foods and one custom, the two go first. If they fail, the custom one is not
  // sent, and if only the custom one fails, the two have already been reported.
  const items = selectedFoods.filter(({ isCustom }) => !isCustom)
  if (items.length > 0) {
    const showBadges = watchBadges(babyId)
    const { data, error } = await (type === 'meal' ? sendMeals : sendFoods)(items)
    if (error) return false
    showBadges(data)
    onStored(items.map(({ id }) => id))
  }

  // Custom items are sent as foods even when the log is of type "meal". With nothing selected at
  // all, the result is true without a request.
  const own = selectedFoods.filter(({ isCustom }) => isCustom)
  if (own.length === 0) return true
  const { error } = await sendFoods(own)
  if (!error) onStored(own.map(({ id }) => id))
  return !error
}
