import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { AuthState } from '@/core/session'

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>
type EndSession = (dispatch: Dispatch, message: string) => void

export const hasSession = ({ auth }: { auth: AuthState }): boolean => Boolean(auth.idToken || auth.accessToken)

let end: EndSession | undefined

/** Signing out itself sends requests, so the store hands it in instead of this folder importing it. */
export const provideEndSession = (handler: EndSession) => {
  end = handler
}

export const endSession: EndSession = (dispatch, message) => end?.(dispatch, message)
