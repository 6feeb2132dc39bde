/*
 * Keeps the developer switch and the captured logs in one slice. The plain toggled action isn't
 * exported, so other modules flip the switch through toggleDevMode, which also tells the user the
 * result.
 */
import { createSlice, type PayloadAction, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit'
import { alert } from '@/platform'

export type DevLog = { createdAt: Date; args: unknown[] }
type DevModeState = { isEnabled: boolean; logs: DevLog[] }

const devModeSlice = createSlice({
  name: 'devMode',
  initialState: { isEnabled: false, logs: [] } as DevModeState,
  reducers: {
    toggled: (state) => {
      state.isEnabled = !state.isEnabled
    },
    captureLog: (state, { payload }: PayloadAction<unknown>) => {
      state.logs ??= []
      // An array becomes the argument list itself, anything else a list of one: ['a', 1] stays
      // ['a', 1], 'a' becomes ['a'].
      state.logs.push({ createdAt: new Date(), args: Array.isArray(payload) ? payload : [payload] })
    },
  },
})

export const devModeReducer = devModeSlice.reducer
export const { captureLog } = devModeSlice.actions

type Action = ThunkAction<void, { devMode: DevModeState }, unknown, UnknownAction>

export const toggleDevMode = (): Action => (dispatch, getState) => {
  dispatch(devModeSlice.actions.toggled())
  // The reducer has already run by now, so this reads the new value.
  alert({ title: `Dev mode ${getState().devMode.isEnabled ? 'enabled' : 'disabled'}` })
}
