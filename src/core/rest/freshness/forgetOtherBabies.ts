import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { apiSlice } from '../apiSlice'
import { entriesRead, removeEntry } from './entries'

type State = { api: ReturnType<typeof apiSlice.reducer> }

/** A query about a baby takes its id, alone or as `babyId`. */
export const babyOf = (argument: unknown): unknown =>
  typeof argument === 'string' ? argument : (argument as { babyId?: unknown } | undefined)?.babyId

/** Of a baby that has left the account no answer stays on the device. What a screen still shows goes once it closes. */
export const forgetOtherBabies =
  (babies: readonly string[]) =>
  (dispatch: ThunkDispatch<State, unknown, UnknownAction>, getState: () => State): void => {
    const isRead = entriesRead(apiSlice.util, dispatch)
    for (const [queryCacheKey, entry] of Object.entries(getState().api.queries)) {
      const baby = babyOf(entry?.originalArgs)
      if (typeof baby !== 'string' || babies.includes(baby) || isRead(queryCacheKey)) continue
      dispatch(removeEntry(apiSlice, queryCacheKey))
    }
  }
