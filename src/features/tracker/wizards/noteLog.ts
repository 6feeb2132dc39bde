import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { type ChosenDay, dayOf, noDay } from './day'

export type TrackerNoteDraft = { id: string; text: string }

type NoteLog = ChosenDay & {
  /** In the order shown; never none. */
  notes: TrackerNoteDraft[]
}

const emptyNote = (notes: readonly TrackerNoteDraft[] = []): TrackerNoteDraft => ({
  id: String(1 + Math.max(0, ...notes.map(({ id }) => Number(id)))),
  text: '',
})

const initialState: NoteLog = { ...noDay, notes: [emptyNote()] }

/** The notes of a day that a parent is writing. */
const trackerNoteLog = createSlice({
  name: 'trackerNoteLog',
  initialState,
  reducers: {
    initializeTrackerNoteLog: (_, { payload }: PayloadAction<string>) => ({ ...initialState, ...dayOf(payload) }),
    setTrackerNoteSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...dayOf(payload) }),
    setTrackerNoteSavingTs: (state, { payload }: PayloadAction<number>) => {
      state.ts = payload
    },
    addTrackerNote: ({ notes }) => {
      notes.push(emptyNote(notes))
    },
    updateTrackerNote: ({ notes }, { payload }: PayloadAction<TrackerNoteDraft>) => {
      const note = notes.find(({ id }) => id === payload.id)
      if (note) note.text = payload.text
    },
    removeTrackerNote: (state, { payload }: PayloadAction<string>) => {
      const others = state.notes.filter(({ id }) => id !== payload)
      state.notes = others.length > 0 ? others : [emptyNote(state.notes)]
    },
    resetTrackerNoteLog: () => initialState,
  },
})

export const trackerNoteLogReducer = trackerNoteLog.reducer
export const {
  initializeTrackerNoteLog,
  setTrackerNoteSelectedDate,
  setTrackerNoteSavingTs,
  addTrackerNote,
  updateTrackerNote,
  removeTrackerNote,
  resetTrackerNoteLog,
} = trackerNoteLog.actions
