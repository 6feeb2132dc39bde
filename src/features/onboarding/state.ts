/*
 * Defines a readinessQuiz slice that starts empty and whose reset swaps in a new empty object.
 */
import { createSlice } from '@reduxjs/toolkit'

const readinessQuizSlice = createSlice({ name: 'readinessQuiz', initialState: {}, reducers: { reset: () => ({}) } })

export const reducers = { readinessQuiz: readinessQuizSlice.reducer }
export const { reset: resetReadinessQuiz } = readinessQuizSlice.actions
