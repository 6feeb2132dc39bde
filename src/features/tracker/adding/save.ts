import { watchBadges } from '@/common/milestones'
import { trackerApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { momentOf } from '../wizards/day'
import { removeStoredFoods, setTrackerSavingTs, type TrackerSelectedFood } from '../wizards/foodLog'
import { toFoodLog } from '../wizards/toFoodLog'

const { createLogs, logNote, logRecipes } = trackerApi.endpoints

type Moment = ReturnType<typeof momentOf>

/** A meal's note stands among the notes of its day, and says there to which meal it belongs. */
const toMealLog = ({ id, title, notes }: TrackerSelectedFood, moment: Moment) => ({
  id,
  ...moment,
  notes: notes?.trim() ? `${title}: ${notes}` : '',
})

/**
 * Saves for the baby who shows, and answers whether all of it is stored. What is stored leaves the list, so that another
 * try sends only the rest.
 */
export async function saveTrackerLog(): Promise<boolean> {
  const { dispatch, getState } = store
  const { trackerFoodLog: log } = getState()
  const babyId = selectActiveBabyId(getState())
  const moment = momentOf(log)
  dispatch(setTrackerSavingTs(moment.ts))
  if (log.type === 'note') return !(await dispatch(logNote.initiate({ babyId, notes: log.note, ...moment }))).error

  const sendFoods = (foods: TrackerSelectedFood[]) =>
    dispatch(createLogs.initiate({ babyId, logs: foods.map((food) => toFoodLog(food, babyId, moment)) }))
  const sendMeals = (meals: TrackerSelectedFood[]) =>
    dispatch(logRecipes.initiate({ babyId, recipes: meals.map((meal) => toMealLog(meal, moment)) }))

  const items = log.selectedFoods.filter(({ isCustom }) => !isCustom)
  if (items.length > 0) {
    const showBadges = watchBadges(babyId)
    const { data, error } = await (log.type === 'meal' ? sendMeals : sendFoods)(items)
    if (error) return false
    showBadges(data)
    dispatch(removeStoredFoods({ ts: moment.ts, foods: items }))
  }

  const own = log.selectedFoods.filter(({ isCustom }) => isCustom)
  if (own.length === 0) return true
  const { error } = await sendFoods(own)
  if (error) return false
  dispatch(removeStoredFoods({ ts: moment.ts, foods: own }))
  return true
}
