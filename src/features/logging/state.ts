/*
 * Names the state of this feature, toldLogs, with its reducer.
 */
import { toldLogsReducer } from './older/told'

export const reducers = { toldLogs: toldLogsReducer }
