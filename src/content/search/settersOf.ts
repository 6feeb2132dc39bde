import type { PayloadAction } from '@reduxjs/toolkit'

/** Makes the reducers that only put their payload into a field of the state. */
export const settersOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload
  }
