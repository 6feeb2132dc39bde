/*
 * Opens the editing sheets from anywhere, without a component around them. Each entry takes the
 * active baby from the store, builds a key for `openSheet` and passes the sheet what it needs. The
 * keys from `formOf` also name what is kept of the typed text, so a deletion asked for elsewhere
 * can drop it under the same name.
 */
import { selectActiveBabyId, store } from '@/core/store'
import { openSheet } from '@/ui'
import { idOf, type TrackerNoteItem } from '../day/notes'
import { DeleteLogs, type Deletion } from './DeleteLogs'
import { EditNote } from './EditNote'
import { EditReactions, type LoggedReaction } from './EditReactions'
import { Question } from './Question'
import { saveNote, saveReactions } from './writes'

/**
 * Read at the moment of the call, not followed afterwards.
 */
const activeBaby = () => selectActiveBabyId(store.getState())

/** The sheets in which something is typed, which name what is kept of it. */
const formOf = {
  note: (note: TrackerNoteItem) => `note ${idOf(note)}`,
  reactions: ({ log }: LoggedReaction) => `reactions ${log.id}`,
}

/** What a parent can change of something logged; each opens its sheet. */
export const editLogged = {
  note: (note: TrackerNoteItem) => openSheet(formOf.note(note), <EditNote babyId={activeBaby()} note={note} />),

  // The baby is read before the question opens, so the answer applies to that baby even if another
  // becomes active meanwhile.
  deleteNote(note: TrackerNoteItem) {
    const babyId = activeBaby()
    const remove = () => saveNote(babyId, note, '', formOf.note(note))
    openSheet(`no note ${idOf(note)}`, <Question texts="tastara.tracker.deleteNote" onDelete={remove} />)
  },

  reactions: (reaction: LoggedReaction) =>
    openSheet(formOf.reactions(reaction), <EditReactions babyId={activeBaby()} {...reaction} />),

  deleteReactions(reaction: LoggedReaction) {
    const babyId = activeBaby()
    const { log, food } = reaction
    const remove = () => saveReactions(babyId, log, [], { form: formOf.reactions(reaction), title: food.title })
    openSheet(`no reactions ${log.id}`, <Question texts="tastara.tracker.deleteReaction" onDelete={remove} />)
  },

  // The ids are joined by commas: logs a and b give the key `no logs a,b`.
  deleteLogs: (deletion: Deletion) =>
    openSheet(`no logs ${deletion.logs.map(({ id }) => id)}`, <DeleteLogs babyId={activeBaby()} {...deletion} />),
}
