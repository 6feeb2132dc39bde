/*
 * Offers the reducer under `toldLogs`, the key `useLogForm` selects from.
 */
import { toldLogsReducer } from './told'

export const reducers = { toldLogs: toldLogsReducer }
