import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Write } from './writes'

/** What was typed and isn't known to be stored. */
export type Kept = Write & {
  id: string
  /** The account that typed it; nobody else sees it. */
  owner: string | null
  /** What a parent calls it: the food, the meal or the first words of a note. */
  title: string
}

export type KeptLogs = Record<string, Kept>

/** Each under its own id, so that the device stores each in a text of its own and no tab writes over another's. */
const keptLogs = createSlice({
  name: 'keptLogs',
  initialState: {} as KeptLogs,
  reducers: {
    logKept: (state, { payload }: PayloadAction<Kept>) => ({ ...state, [payload.id]: payload }),
    logsLetGo: (state, { payload: ids }: PayloadAction<readonly string[]>) =>
      Object.fromEntries(Object.entries(state).filter(([id]) => !ids.includes(id))),
  },
})

export const keptLogsReducer = keptLogs.reducer
export const { logKept, logsLetGo } = keptLogs.actions
