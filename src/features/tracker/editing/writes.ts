import { changeFoodLog, changeMealLog } from '@/common/logging/changeLogs'
import { trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { FoodLog } from '@/model/logs'
import type { TrackerNoteItem } from '../day/notes'

export { deleteLogs } from '@/common/logging/changeLogs'

const { editNote, deleteNote } = trackerApi.endpoints

const isSaved = async (write: PromiseLike<{ error?: unknown }>): Promise<boolean> => !(await write).error

export const saveReactions = (babyId: string, log: FoodLog, reactions: string[]): Promise<boolean> =>
  isSaved(changeFoodLog(babyId, log, { reactions }))

/** An empty text deletes the note; what was eaten stays. */
export function saveNote(babyId: string, { type, log }: TrackerNoteItem, text: string): Promise<boolean> {
  if (type === 'food') return isSaved(changeFoodLog(babyId, log, { note: text }))
  if (type === 'meal') return isSaved(changeMealLog(babyId, log, { note: text }))
  const note = { babyId, noteId: log.noteId, calendarKey: log.calendarKey }
  return isSaved(store.dispatch(text ? editNote.initiate({ ...note, notes: text }) : deleteNote.initiate(note)))
}
