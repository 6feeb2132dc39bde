/*
 * Reacts to changes of the session: a new id token passes the user's id to reporting, and a reset
 * marks the cached StagesFlags as outdated.
 */
import { createListenerMiddleware } from '@reduxjs/toolkit'
import { setCustomerUserId } from '@/core/reports'
import { apiSlice } from '@/core/rest'
import type { UserState } from '@/core/session'
import { resetAuth, setIdToken } from '@/core/session'

const listener = createListenerMiddleware()

listener.startListening({
  actionCreator: setIdToken,
  effect: (_, { getState }) => {
    // Effects run after the reducers, so this is the current user; without an id nothing is
    // reported.
    const { id } = (getState() as { user: UserState }).user
    if (id) setCustomerUserId(id)
  },
})
listener.startListening({
  actionCreator: resetAuth,
  effect: (_, { dispatch }) => {
    dispatch(apiSlice.util.invalidateTags(['StagesFlags']))
  },
})

export const authListener = listener.middleware
