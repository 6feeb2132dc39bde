import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What a parent has told of one log. What is absent stays as it is stored. */
export type Told = {
  /** "yyyy-MM-dd". */
  calendarKey?: string
  /** Of the first attempt to save. A second one keeps it, or what was stored after all could not be told. */
  ts?: number
  isFavourite?: boolean
  isForLater?: boolean
  /** None is an answer too. */
  reactions?: string[]
  note?: string
}

type Named<Payload> = PayloadAction<Payload & { name: string }>

/** Forms that are being filled in, by the log that they are about. */
const toldLogs = createSlice({
  name: 'toldLogs',
  initialState: {} as { [name: string]: Told | undefined },
  reducers: {
    beginLog: (logs, { payload: { name, told } }: Named<{ told: Told }>) => {
      logs[name] = told
    },
    tellOfLog: (logs, { payload: { name, changes } }: Named<{ changes: Told }>) => {
      const isOtherDay = changes.calendarKey !== undefined && changes.ts === undefined
      logs[name] = { ...logs[name], ...(isOtherDay && { ts: undefined }), ...changes }
    },
    forgetLog: (logs, { payload: name }: PayloadAction<string>) => {
      delete logs[name]
    },
  },
})

export const toldLogsReducer = toldLogs.reducer
export const { beginLog, tellOfLog, forgetLog } = toldLogs.actions
