import { possibleAllergensIn } from '@/model/allergens'
import { storedIdOf } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import { eatenFoods } from './eatenFoods'
import { sendKept } from './kept'
import type { LogRecipe } from './logRecipe'
import type { LoggedSubject } from './subject'

/** Answers whether the service has it. */
export async function saveLog(
  babyId: string,
  subject: LoggedSubject,
  told: LogRecipe & { ts: number },
  form: string,
): Promise<boolean> {
  const { selectedDate: calendarKey, ts } = told
  const { id, title, trackerType, customTitle } = subject
  const typed = { form, title }
  const note = told.notes.trim()
  const reactions = [...told.reactions]

  if (trackerType === 'Food') {
    const notes = writeNotes({ customTitle, note })
    const log = { foodId: id, calendarKey, ts, notes, tryAgain: false, reactions }
    const { error } = await sendKept('createLog', { babyId, ...log }, typed)
    return !error
  }

  const eaten = eatenFoods(subject, told)
  const withAllergens = eaten.filter((food) => possibleAllergensIn(food).length > 0)
  const { error } = await sendKept(
    'logCustomizedRecipe',
    {
      babyId,
      recipeId: id,
      calendarKey,
      ts,
      notes: note || undefined,
      reactions: reactions.length > 0 ? reactions : undefined,
      customFoodIds: eaten.map((food) => ({ id: storedIdOf(food), title: food.title })),
      foodReactionsIds: withAllergens.length > 0 ? withAllergens.map((food) => food.id) : undefined,
    },
    typed,
  )
  return !error
}
