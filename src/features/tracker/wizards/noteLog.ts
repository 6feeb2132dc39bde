/*
 * Keeps the notes that a parent writes for a day and turns each one that isn't blank into a write
 * of its own. The list is never left without a note: when the last one goes, an empty one takes
 * its place. Blank notes remain in the log, but they aren't sent, and a log that has no others
 * counts as empty.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { Routes } from '@/core/navigation'
import { firstWords } from '@/model/texts'
import { type BegunLog, notBegun, onDay } from './begun'
import { partOf } from './parts'
import type { WizardToSave } from './useWizardSave'

export type TrackerNoteDraft = { id: string; text: string }

type NoteLog = BegunLog & {
  /** In the order shown; never none. */
  notes: TrackerNoteDraft[]
}

/**
 * Ids are numbers written as strings, one above the highest in use: '1' and '3' give '4'. The 0
 * covers an empty list, which gives '1'. An id that isn't numeric would turn the next one into
 * 'NaN'.
 */
const emptyNote = (notes: readonly TrackerNoteDraft[] = []): TrackerNoteDraft => ({
  id: String(1 + Math.max(0, ...notes.map(({ id }) => Number(id)))),
  text: '',
})

const withoutNotes = (log: NoteLog, ids: readonly string[]): NoteLog => {
  const others = log.notes.filter(({ id }) => !ids.includes(id))
  // The substitute is numbered from the notes as they were before the removal, so its id differs
  // from those taken out: removing the only note '1' leaves an empty note '2'.
  return { ...log, notes: others.length > 0 ? others : [emptyNote(log.notes)] }
}

const initialState: NoteLog = { ...notBegun, notes: [emptyNote()] }

/** The notes of a day that a parent is writing. */
const trackerNoteLog = createSlice({
  name: 'trackerNoteLog',
  initialState,
  reducers: {
    initializeTrackerNoteLog: (_, { payload }: PayloadAction<BegunLog>) => ({ ...initialState, ...payload }),
    setTrackerNoteSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...onDay(payload) }),
    putTrackerNoteLog: (_, { payload }: PayloadAction<NoteLog>) => payload,
    addTrackerNote: ({ notes }) => {
      notes.push(emptyNote(notes))
    },
    updateTrackerNote: ({ notes }, { payload }: PayloadAction<TrackerNoteDraft>) => {
      const note = notes.find(({ id }) => id === payload.id)
      // An update for a note that has been removed meanwhile is passed over.
      if (note) note.text = payload.text
    },
    removeTrackerNote: (state, { payload }: PayloadAction<string>) => withoutNotes(state, [payload]),
  },
})

export const trackerNoteLogReducer = trackerNoteLog.reducer
export const {
  initializeTrackerNoteLog,
  setTrackerNoteSelectedDate,
  putTrackerNoteLog,
  addTrackerNote,
  updateTrackerNote,
  removeTrackerNote,
} = trackerNoteLog.actions

export const noteWizard: WizardToSave<NoteLog> = {
  of: ({ trackerNoteLog }) => trackerNoteLog,
  setDay: setTrackerNoteSelectedDate,
  put: putTrackerNoteLog,
  begin: initializeTrackerNoteLog,
  isEmpty: ({ notes }) => notes.every(({ text }) => !text.trim()),
  // One after another: the service keeps them in the order in which they arrive.
  partsOf: ({ notes, babyId, calendarKey, ts }) =>
    notes
      .filter(({ text }) => text.trim())
      .map(({ id, text }) =>
        partOf('logNote', { babyId, notes: text, calendarKey, ts }, { key: id, ids: [id], title: firstWords(text) }),
      ),
  without: withoutNotes,
  alertOfRefusal: 'Failed to log notes. Please try again.',
  first: Routes.trackerSelectDateNoteV3,
  last: Routes.trackerAddNoteV3,
}
