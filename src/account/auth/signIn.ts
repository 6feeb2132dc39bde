/*
 * Signs parents in and out, keeping the identity provider and the Redux store in step. Signing in
 * fills the store with tokens, user and active baby in turn; signing out empties it again.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { apiSlice, whileSigningOut } from '@/core/rest'
import { identity } from '@/platform'
import { babiesApi } from '../babies/api'
import { resetBabies, setActiveBabyId } from '../babies/slice'
import { resetUser, setUser } from '../user/slice'
import { resetAuth, setTokens } from './slice'

export const authenticate = createAsyncThunk(
  'auth/authenticate',
  async ({ email, password }: { email: string; password: string }, { dispatch }) => {
    await identity.signIn(email, password)
    const tokens = await identity.tokens()
    if (!tokens) throw new Error('NO_SESSION_TOKENS_FOUND_IN_COGNITO')
    const { accessToken, idToken = '' } = tokens
    dispatch(setTokens({ idToken, accessToken, refreshToken: accessToken }))
    dispatch(setUser({ email, id: (await identity.currentUser())?.userId ?? null }))
    // Fetched anew, so that no cached list is used, and without a lasting subscription. If it
    // fails, unwrap throws and the thunk is rejected, but tokens and user stay set.
    const babies = await dispatch(
      babiesApi.endpoints.getBabies.initiate(undefined, { forceRefetch: true, subscribe: false }),
    ).unwrap()
    dispatch(setActiveBabyId(babies[0] ?? null))
  },
)

export const handleLogout = createAsyncThunk('user/logout', (_: object | undefined, { dispatch }) =>
  whileSigningOut(async () => {
    // Comes first: if it throws, the store keeps its data.
    await identity.signOut()
    dispatch(resetUser())
    dispatch(resetBabies())
    dispatch(apiSlice.util.resetApiState())
    dispatch(resetAuth())
  }),
)
