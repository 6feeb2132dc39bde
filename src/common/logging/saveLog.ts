import { recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { possibleAllergensIn } from '@/model/allergens'
import { storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import { eatenFoods } from './eatenFoods'
import type { LogRecipe } from './logRecipe'
import type { LoggedSubject } from './subject'

const { createLog } = trackerApi.endpoints
const { logCustomizedRecipe } = recipesApi.endpoints

/** Answers whether the service has it. */
export async function saveLog(
  babyId: string,
  subject: LoggedSubject,
  told: LogRecipe & { ts: number },
): Promise<boolean> {
  const { selectedDate: calendarKey, ts } = told
  const { id, trackerType, customTitle } = subject
  const note = told.notes.trim()
  const reactions = [...told.reactions]

  if (trackerType === 'Food') {
    const notes = writeNotes({ customTitle, note })
    const log = { foodId: id, calendarKey, ts, notes, tryAgain: false, reactions }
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
      reactions: reactions.length > 0 ? reactions : undefined,
      customFoodIds: eaten.map((food) => ({ id: storedIdOf(food), title: food.title })),
      foodReactionsIds: withAllergens.length > 0 ? withAllergens.map((food) => food.id) : undefined,
    }),
  )
  return !error
}
