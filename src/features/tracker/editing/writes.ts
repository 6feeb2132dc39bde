import { changeFoodLog, changeMealLog } from '@/common/logging/changeLogs'
import { isGone, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { TrackerNoteItem } from '../day/notes'

export { deleteLogs } from '@/common/logging/changeLogs'

const { editNote, deleteNote } = trackerApi.endpoints

/** Whether it is as the parent wants it. What is gone by now needs no write any more. */
const isSaved = async (write: PromiseLike<{ error?: unknown }>): Promise<boolean> => {
  const { error } = await write
  return !error || isGone(error)
}

export const saveReactions = (babyId: string, logId: string, reactions: string[]): Promise<boolean> =>
  isSaved(changeFoodLog(babyId, logId, { reactions }))

/** An empty text deletes the note; what was eaten stays. */
export function saveNote(babyId: string, { type, log }: TrackerNoteItem, text: string): Promise<boolean> {
  if (type === 'food') return isSaved(changeFoodLog(babyId, log.id, { note: text }))
  if (type === 'meal') return isSaved(changeMealLog(babyId, log.id, { note: text }))
  const note = { babyId, noteId: log.noteId, calendarKey: log.calendarKey }
  return isSaved(store.dispatch(text ? editNote.initiate({ ...note, notes: text }) : deleteNote.initiate(note)))
}
