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

let signOuts = 0

/** Signing out takes a while and the old tokens stand until its end: what the service refuses meanwhile is no news. */
export async function whileSigningOut<T>(signOut: () => Promise<T>): Promise<T> {
  signOuts += 1
  try {
    return await signOut()
  } finally {
    signOuts -= 1
  }
}

export const isSigningOut = () => signOuts > 0

export const endSession: EndSession = (dispatch, message) => end?.(dispatch, message)
