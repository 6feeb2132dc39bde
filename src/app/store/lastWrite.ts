import type { Action } from '@reduxjs/toolkit'
import { apiSlice } from '@/core/rest'

const SAVED = `${apiSlice.reducerPath}/executeMutation/fulfilled`

const isSaved = (action: Action): action is Action & { meta: { fulfilledTimeStamp: number } } => action.type === SAVED

/**
 * When something was last saved. The device stores answers a little later than everything else: after a restart it can
 * tell from this which of them are from before.
 */
export const lastWriteReducer = (state = { at: 0 }, action: Action): { at: number } =>
  isSaved(action) ? { at: action.meta.fulfilledTimeStamp } : state
