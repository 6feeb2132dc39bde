/*
 * Keeps what the app knows about the user in one Redux slice, which callers fill piece by piece
 * and clear as a whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type UserState = {
  id: string | null
  wpId: string | null
  email: string | null
  firstName: string | null
  lastName: string | null
  isReady: boolean
  errors: unknown
  identified: boolean
  uniqueDeviceId: string | null
}

const initialState: UserState = {
  id: null,
  wpId: null,
  email: null,
  firstName: null,
  lastName: null,
  isReady: false,
  errors: null,
  identified: false,
  uniqueDeviceId: null,
}

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    // Only the keys in the payload change: `{ firstName: 'A' }` leaves the email alone, while an
    // explicit `null` overwrites it.
    setUser: (state, { payload }: PayloadAction<Partial<UserState>>) => {
      Object.assign(state, payload)
    },
    setIdentified: (state, { payload }: PayloadAction<boolean>) => {
      state.identified = payload
    },
    // Returning the initial state drops every field, `uniqueDeviceId` included.
    resetUser: () => initialState,
  },
})

export const userReducer = userSlice.reducer
export const { setUser, setIdentified, resetUser } = userSlice.actions
