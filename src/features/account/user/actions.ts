/*
 * Async thunks that create an account, rename the user and change the password through `identity`.
 * Each one catches a failure and turns it into a rejected action with that failure as its payload.
 * The session and the analytics profile are touched only after the provider has accepted the
 * change.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { captureException, identifyUser, mixpanelGetPeople } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { updateUserDetails } from '@/core/session'
import type { RootState } from '@/core/store'
import { identity } from '@/platform'
import { setPassword } from '../password/setPassword'

// All of these reject with the failure itself: the screens read its `code` and `message`.

type NewAccount = {
  email: string
  password: string
  /** The first name. */
  username: string
}

/** Doesn't sign in. */
export const handleCreateAccount = createAsyncThunk(
  'user/create',
  async ({ email, password, username }: NewAccount, { rejectWithValue }) => {
    try {
      const { userId: id } = await identity.signUp({ email, password, firstName: username })
      // Thrown inside the `try`, so a missing id is captured and rejected like a refusal by the
      // provider, but with a message and no `code`.
      if (!id) throw new Error('User ID is null')
      await attempt(() => identifyUser({ email, id }))
      await attempt(() => mixpanelGetPeople().set({ $email: email.toLowerCase() }))
    } catch (error) {
      captureException(error)
      return rejectWithValue(error)
    }
  },
)

export const updateUser = createAsyncThunk(
  'user/update',
  async ({ firstName, lastName }: { firstName: string; lastName: string }, { dispatch, rejectWithValue }) => {
    try {
      await identity.updateAttributes({ given_name: firstName, family_name: lastName })
    } catch (error) {
      return rejectWithValue(error)
    }
    // Reached only when the provider took the new names; after a rejection the session keeps the
    // old ones.
    dispatch(updateUserDetails({ firstName, lastName }))
    await attempt(() => mixpanelGetPeople().set({ $name: `${firstName} ${lastName}` }))
  },
)

export const handleUpdatePassword = createAsyncThunk(
  'user/changePassword',
  async ({ password, currentPassword }: { password: string; currentPassword: string }, api) => {
    // Callers pass only the two passwords; the email is read from the session when the thunk runs.
    const { email } = (api.getState() as RootState).user
    try {
      await setPassword(email ?? '', password, () => identity.changePassword(currentPassword, password))
    } catch (error) {
      return api.rejectWithValue(error)
    }
  },
)
