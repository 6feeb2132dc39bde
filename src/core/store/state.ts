import type { Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'

/** What the whole store holds. The roof, which puts it together from every feature's state, fills this in. */
// biome-ignore lint/suspicious/noEmptyInterface: a type could not be filled in from elsewhere
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>
export type AppStore = Store<RootState, UnknownAction> & { dispatch: AppDispatch }
