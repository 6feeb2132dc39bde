/*
 * Turns a function that returns a promise into a Redux Toolkit thunk typed with the app's own
 * dispatch and state. Whatever the function throws ends up as a plain string in the payload of the
 * rejected action, so reducers can read one kind of failure.
 */
import { type AsyncThunk, createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import { captureException } from '@/core/reports'
import type { AppDispatch, RootState } from '@/core/store'

type Config = { dispatch: AppDispatch; state: RootState; rejectValue: string }

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

export type SearchRequest<Answer, Argument> = AsyncThunk<Answer, Argument, Config>

/** An action that asks a service: a failure is reported and rejects with its message. */
export const createRequest = <Answer, Argument = void>(
  type: string,
  run: (argument: Argument, api: GetThunkAPI<Config>) => Promise<Answer>,
) =>
  createAsyncThunk<Answer, Argument, Config>(type, async (argument, api) => {
    try {
      // Without the await a rejected promise would leave the try block before the catch could see
      // it.
      return await run(argument, api)
    } catch (error) {
      captureException(error)
      return api.rejectWithValue(messageOf(error))
    }
  })
