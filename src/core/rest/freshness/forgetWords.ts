import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { apiSlice } from '../apiSlice'

type State = { api: ReturnType<typeof apiSlice.reducer> }

/** Whose data the app shows, and in which form: without these answers it could draw nothing until they come again. */
const WITHOUT_WORDS = ['getFlags', 'getBabies', 'getBabiesData', 'getBaby', 'getMigrationEligibility']

/** For a new language: every answer that may hold words of the last one is forgotten, and asked for again where it shows. */
export const forgetWords = (): ThunkAction<void, State, unknown, UnknownAction> => (dispatch, getState) => {
  const kept = Object.values(getState().api.queries).flatMap((query) =>
    query?.data !== undefined && WITHOUT_WORDS.includes(query.endpointName ?? '')
      ? { endpointName: query.endpointName, arg: query.originalArgs, value: query.data }
      : [],
  )
  dispatch(apiSlice.util.resetApiState())
  // The groups that know these endpoints are made after the cache itself.
  dispatch(apiSlice.util.upsertQueryEntries(kept as never))
}
