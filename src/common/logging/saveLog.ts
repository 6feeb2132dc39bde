/*
 * Builds a log from what was told and sends it through the outbox, as one of two operations chosen
 * by the tracker type. Only a meal's log carries the foods eaten.
 */
import { allergensToReport } from '@/model/allergens'
import { eatenFoods } from './eatenFoods'
import type { LogRecipe } from './logRecipe'
import { newFoodLog } from './newFoodLog'
import { newMealLog } from './newMealLog'
import { sendFromOutbox } from './outbox'
import type { LoggedSubject } from './subject'

/** Answers whether the service has it. */
export async function saveLog(
  babyId: string,
  subject: LoggedSubject,
  told: LogRecipe & { ts: number },
  form: string,
): Promise<boolean> {
  const { selectedDate: calendarKey, ts, notes: note, reactions } = told
  const { id, title, trackerType, customTitle } = subject
  const eaten = eatenFoods(subject, told)
  // Two foods that share an allergen report it once.
  const typed = { form, title, allergens: [...new Set(eaten.flatMap(allergensToReport))] }
  if (trackerType === 'Meal') {
    const meal = newMealLog({ recipeId: id, calendarKey, ts, note, reactions, eaten })
    const { error } = await sendFromOutbox('logCustomizedRecipe', { babyId, ...meal }, typed)
    return !error
  }
  // An empty custom title still counts as custom, since only undefined marks it as absent.
  const food = { id, title: customTitle ?? title, isCustom: customTitle !== undefined }
  const log = newFoodLog({ food, calendarKey, ts, note, reactions })
  const { error } = await sendFromOutbox('createLog', { babyId, ...log }, typed)
  return !error
}
