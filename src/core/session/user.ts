/*
 * Holds the signed-in parent's record beside two flags about this device's progress with it.
 * Storing the record and marking it ready are separate actions, so whoever signs a parent in
 * dispatches both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type UserRecord = {
  /** The identity provider's subject. */
  id: string | null
  wpId: string | null
  email: string | null
  firstName: string | null
  lastName: string | null
  uniqueDeviceId: string | null
}

export type UserState = UserRecord & {
  /** A sign-in has stored the record. */
  isReady: boolean
  errors: null
  /** The analytics services of this device know the parent; signing out doesn't change that. */
  identified: boolean
}

const initialState: UserState = {
  id: null,
  wpId: null,
  email: null,
  firstName: null,
  lastName: null,
  uniqueDeviceId: null,
  isReady: false,
  errors: null,
  identified: false,
}

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    // Replaces the whole record but leaves `isReady` and `identified` as they were.
    setUser: (state, { payload }: PayloadAction<UserRecord>) => ({ ...state, ...payload, errors: null }),
    updateUserDetails: (state, { payload }: PayloadAction<{ firstName: string; lastName: string }>) => {
      state.firstName = payload.firstName
      state.lastName = payload.lastName
    },
    setIsReady: (state, { payload }: PayloadAction<boolean>) => {
      state.isReady = payload
    },
    setIdentified: (state, { payload }: PayloadAction<boolean>) => {
      state.identified = payload
    },
    // Carries `identified` over because it describes the device's analytics, not the session:
    // after a reset with it true, the record is empty and `isReady` false, yet `identified` is
    // still true.
    resetUser: ({ identified }) => ({ ...initialState, identified }),
  },
})

export const userReducer = userSlice.reducer
export const { setUser, updateUserDetails, setIsReady, setIdentified, resetUser } = userSlice.actions
