/*
 * Sends the changes of notes and reactions and turns each answer into an `Outcome`. New content
 * goes through the outbox together with its form and title. Removals are sent directly, and once
 * they succeed they drop what the outbox holds for that form.
 */
import { changeFoodLog, changeMealLog } from '@/common/logging/changeLogs'
import { dropFromOutbox, sendFromOutbox } from '@/common/logging/outbox'
import { whetherSaved } from '@/common/whetherSaved'
import { trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import type { FoodLog } from '@/model/logs'
import { firstWords } from '@/model/texts'
import type { Outcome } from '@/ui'
import type { TrackerNoteItem } from '../day/notes'

export { deleteLogs } from '@/common/logging/changeLogs'

type Answer = PromiseLike<{ error?: unknown }>

const { deleteNote } = trackerApi.endpoints

const isSaved = async (write: Answer): Promise<Outcome> => whetherSaved(await write)

/** Nothing is left to be saved of what was typed about it. */
async function isRemoved(write: Answer, form: string): Promise<Outcome> {
  // An outcome can also be a message, which is truthy, so only exactly true counts. After a
  // failure the typed content stays in the outbox.
  const isDone = await isSaved(write)
  if (isDone === true) dropFromOutbox(form)
  return isDone
}

interface Typed {
  /** The sheet in which it is typed. */
  form: string
  title: string
}

/** None takes them away; what was eaten stays. */
export function saveReactions(babyId: string, log: FoodLog, reactions: string[], typed: Typed): Promise<Outcome> {
  const changes = { reactions }
  // ['Fever'] goes through the outbox with `log` as the state the parent saw; [] is sent directly
  // and needs only the form, not the title.
  return reactions.length > 0
    ? isSaved(sendFromOutbox('changeFoodLog', { babyId, seen: log, changes }, typed))
    : isRemoved(changeFoodLog(babyId, log, changes), typed.form)
}

/** An empty text deletes the note; what was eaten stays. */
export function saveNote(babyId: string, note: TrackerNoteItem, text: string, form: string): Promise<Outcome> {
  // Only '' deletes. A text of spaces counts as a text here, so callers have to trim if they want
  // it to delete.
  return text
    ? isSaved(changeNote(babyId, note, text, { form, title: firstWords(text) }))
    : isRemoved(removeNote(babyId, note), form)
}

/**
 * Checking `type` also narrows `log`: past the two returns it is a note of its own, with a
 * `noteId`.
 */
function changeNote(babyId: string, { type, log }: TrackerNoteItem, text: string, typed: Typed): Answer {
  const changes = { note: text }
  if (type === 'food') return sendFromOutbox('changeFoodLog', { babyId, seen: log, changes }, typed)
  if (type === 'meal') return sendFromOutbox('changeMealLog', { babyId, seen: log, changes }, typed)
  const { noteId, calendarKey } = log
  return sendFromOutbox('editNote', { babyId, noteId, calendarKey, notes: text }, typed)
}

/**
 * For a food or a meal the note is only emptied and the log remains; a note of its own is deleted
 * as a whole.
 */
function removeNote(babyId: string, { type, log }: TrackerNoteItem): Answer {
  if (type === 'food') return changeFoodLog(babyId, log, { note: '' })
  if (type === 'meal') return changeMealLog(babyId, log, { note: '' })
  const { noteId, calendarKey } = log
  return store.dispatch(deleteNote.initiate({ babyId, noteId, calendarKey }))
}
