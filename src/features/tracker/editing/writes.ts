import { recipesApi, trackerApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { type EatenMeal, type FoodLog, readFoodLogs, readMealLogs, writeNotes } from '@/model/logs'
import type { TrackerNoteItem } from '../day/notes'

const { getLogsForBaby, editLog, deleteLog, editNote, deleteNote } = trackerApi.endpoints
const { getAllRecipeLogs, updateRecipeLog, deleteRecipeLog } = recipesApi.endpoints

const babyId = () => selectActiveBabyId(store.getState())

/** As they are by now: the other parent may have changed or deleted one while its sheet was open. */
const foodLogs = () => readFoodLogs(getLogsForBaby.select(babyId())(store.getState()).data?.foods ?? [])
const mealLogs = () => readMealLogs(getAllRecipeLogs.select(babyId())(store.getState()).data?.recipes ?? [])

type Answer = PromiseLike<{ error?: unknown }>

/** Whether it is as the parent wants it. What is gone by now needs no write any more. */
const isSaved = async (write: Answer | undefined): Promise<boolean> => !write || !(await write).error

function editFoodLog(id: string, changes: Partial<Pick<FoodLog, 'note' | 'reactions'>>): Answer | undefined {
  const stored = foodLogs().find((log) => log.id === id)
  if (!stored) return undefined
  const { foodId, customTitle, note, reactions, ts, calendarKey, tryAgain } = { ...stored, ...changes }
  const log = { notes: writeNotes({ customTitle, note }), reactions, ts, calendarKey, tryAgain }
  return store.dispatch(editLog.initiate({ babyId: babyId(), foodId, trackerId: id, log }))
}

function editMealNote(id: string, notes: string): Answer | undefined {
  const stored = mealLogs().find((log) => log.id === id)
  if (!stored) return undefined
  const { recipeId, reactions, calendarKey } = stored
  return store.dispatch(
    updateRecipeLog.initiate({ babyId: babyId(), recipeId, logId: id, notes, reactions, calendarKey }),
  )
}

export const saveReactions = (logId: string, reactions: string[]): Promise<boolean> =>
  isSaved(editFoodLog(logId, { reactions }))

/** An empty text deletes the note; what was eaten stays. */
export function saveNote({ type, log }: TrackerNoteItem, text: string): Promise<boolean> {
  if (type === 'food') return isSaved(editFoodLog(log.id, { note: text }))
  if (type === 'meal') return isSaved(editMealNote(log.id, text))
  const note = { babyId: babyId(), noteId: log.noteId, calendarKey: log.calendarKey }
  return isSaved(store.dispatch(text ? editNote.initiate({ ...note, notes: text }) : deleteNote.initiate(note)))
}

const remove = (log: FoodLog | EatenMeal): Answer =>
  'foodId' in log
    ? store.dispatch(deleteLog.initiate({ babyId: babyId(), foodId: log.foodId, id: log.id }))
    : store.dispatch(deleteRecipeLog.initiate({ babyId: babyId(), recipeId: log.recipeId, logId: log.id }))

/** Answers those that are still there, for another try. */
export async function deleteLogs<Log extends FoodLog | EatenMeal>(logs: readonly Log[]): Promise<Log[]> {
  const answers = await Promise.all(logs.map((log) => isSaved(remove(log))))
  return logs.filter((_, position) => !answers[position])
}
