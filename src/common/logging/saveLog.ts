import { recipesApi, trackerApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { possibleAllergensIn } from '@/model/allergens'
import { getCalendarKey, getTsFromCalendarKey } from '@/model/days'
import { storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import { eatenFoods } from './eatenFoods'
import { setSavingTs } from './slice'
import type { LoggedSubject } from './subject'

const { createLog } = trackerApi.endpoints
const { logCustomizedRecipe } = recipesApi.endpoints

/** Answers whether the service has it. */
export async function saveLog(subject: LoggedSubject): Promise<boolean> {
  const { logRecipe: told } = store.getState()
  const babyId = selectActiveBabyId(store.getState())
  const calendarKey = told.selectedDate ?? getCalendarKey()
  const ts = told.ts ?? getTsFromCalendarKey(calendarKey)
  store.dispatch(setSavingTs(ts))
  const { id, trackerType, customTitle } = subject
  const note = told.notes.trim()

  if (trackerType === 'Food') {
    const notes = writeNotes({ customTitle, note })
    const log = { foodId: id, calendarKey, ts, notes, tryAgain: false, reactions: told.reactions }
    const { error } = await store.dispatch(createLog.initiate({ babyId, ...log }))
    return !error
  }

  const eaten = eatenFoods(subject, told)
  const withAllergens = eaten.filter((food) => possibleAllergensIn(food).length > 0)
  const { error } = await store.dispatch(
    logCustomizedRecipe.initiate({
      babyId,
      recipeId: id,
      calendarKey,
      ts,
      notes: note || undefined,
      reactions: told.reactions.length > 0 ? told.reactions : undefined,
      customFoodIds: eaten.map((food) => ({ id: storedIdOf(food), title: food.title })),
      foodReactionsIds: withAllergens.length > 0 ? withAllergens.map((food) => food.id) : undefined,
    }),
  )
  return !error
}
