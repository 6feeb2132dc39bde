/*
 * Holds the session's tokens and a loading flag, with null for a token that is absent. Tokens are
 * set singly or together, and a reset drops them all along with the flag.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type AuthState = {
  idToken: string | null
  accessToken: string | null
  refreshToken: string | null
  isLoading: boolean
}

const initialAuthState: AuthState = { idToken: null, accessToken: null, refreshToken: null, isLoading: false }

export const authSlice = createSlice({
  name: 'auth',
  initialState: initialAuthState,
  reducers: {
    setIdToken: (state, { payload }: PayloadAction<string | null | undefined>) => {
      // Undefined and an empty string become null too, so absence has one form here.
      state.idToken = payload || null
    },
    setAccessToken: (state, { payload }: PayloadAction<string | null | undefined>) => {
      state.accessToken = payload || null
    },
    setIsLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isLoading = payload
    },
    setTokens: (state, { payload }: PayloadAction<Pick<AuthState, 'idToken' | 'accessToken' | 'refreshToken'>>) => {
      // Merges the three tokens as given, without turning empty ones into null; `isLoading` stays.
      Object.assign(state, payload)
    },
    resetAuth: () => initialAuthState,
  },
})

export const authReducer = authSlice.reducer
export const { setIdToken, setAccessToken, setIsLoading, setTokens, resetAuth } = authSlice.actions

/**
 * An access token alone doesn't count as logged in.
 */
export const isLoggedInSelector = (state: { auth: AuthState }): boolean => Boolean(state.auth.idToken)
