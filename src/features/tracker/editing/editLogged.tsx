import { selectActiveBabyId, store } from '@/core/store'
import { openSheet } from '@/ui'
import { idOf, type TrackerNoteItem } from '../day/notes'
import { DeleteLogs, type Deletion } from './DeleteLogs'
import { EditNote } from './EditNote'
import { EditReactions, type LoggedReaction } from './EditReactions'
import { Question } from './Question'
import { saveNote, saveReactions } from './writes'

const activeBaby = () => selectActiveBabyId(store.getState())

/** What a parent can change of something logged; each opens its sheet. */
export const editLogged = {
  note: (note: TrackerNoteItem) => openSheet(`note ${idOf(note)}`, <EditNote babyId={activeBaby()} note={note} />),

  deleteNote(note: TrackerNoteItem) {
    const babyId = activeBaby()
    const remove = () => saveNote(babyId, note, '')
    openSheet(`no note ${idOf(note)}`, <Question texts="tastara.tracker.deleteNote" onDelete={remove} />)
  },

  reactions: (reaction: LoggedReaction) =>
    openSheet(`reactions ${reaction.log.id}`, <EditReactions babyId={activeBaby()} {...reaction} />),

  deleteReactions({ log }: LoggedReaction) {
    const babyId = activeBaby()
    const remove = () => saveReactions(babyId, log, [])
    openSheet(`no reactions ${log.id}`, <Question texts="tastara.tracker.deleteReaction" onDelete={remove} />)
  },

  deleteLogs: (deletion: Deletion) =>
    openSheet(`no logs ${deletion.logs.map(({ id }) => id)}`, <DeleteLogs babyId={activeBaby()} {...deletion} />),
}
