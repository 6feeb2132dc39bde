/*
 * Keeps the one log that a parent is putting together in the older tracker, and describes it to
 * the shared wizard code through `olderWizard`. `beginOlderLog` starts it afresh, the setters then
 * change the day, foods and note, and `putOlderLog` replaces it as a whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { Routes } from '@/core/navigation'
import { type BegunLog, notBegun, onDay } from '../wizards/begun'
import { chooseFoods, noFoods, noteFood, noteReactions, withoutFoods } from '../wizards/chosenFoods'
import type { Wizard } from '../wizards/useWizardSave'
import type { OlderLog } from './partsOfLog'

const initialState: OlderLog = { ...notBegun, ...noFoods, type: 'food', note: '' }

/** What a parent is logging from the older tracker. */
const olderTrackerLog = createSlice({
  name: 'olderTrackerLog',
  initialState,
  reducers: {
    /** Of the same type as before where none is named. */
    beginOlderLog: ({ type }, { payload }: PayloadAction<BegunLog & Partial<Pick<OlderLog, 'type'>>>) => ({
      ...initialState,
      type,
      ...payload,
    }),
    // Spreading the state first keeps the foods and the note when the day changes.
    setOlderDay: (state, { payload }: PayloadAction<string>) => ({ ...state, ...onDay(payload) }),
    putOlderLog: (_, { payload }: PayloadAction<OlderLog>) => payload,
    setOlderItems: chooseFoods,
    setOlderItemNotes: noteFood,
    setOlderItemReactions: noteReactions,
    setOlderDayNote: (state, { payload }: PayloadAction<string>) => {
      state.note = payload
    },
  },
})

export const olderTrackerLogReducer = olderTrackerLog.reducer
export const {
  beginOlderLog,
  setOlderDay,
  putOlderLog,
  setOlderItems,
  setOlderItemNotes,
  setOlderItemReactions,
  setOlderDayNote,
} = olderTrackerLog.actions

export const olderWizard: Wizard<OlderLog> = {
  of: ({ olderTrackerLog }) => olderTrackerLog,
  setDay: setOlderDay,
  put: putOlderLog,
  begin: beginOlderLog,
  // Blanks alone don't count as a note: with no foods, '  ' is empty and 'slept' isn't.
  isEmpty: ({ selectedFoods, note }) => selectedFoods.length === 0 && !note.trim(),
  // The part for a note in `partsOfLog` lists no ids, so the note is emptied here whatever `ids`
  // holds.
  without: (log, ids) => withoutFoods({ ...log, note: '' }, ids),
  first: Routes.selectDate,
  last: Routes.trackerPreview,
}
