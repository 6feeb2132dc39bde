/*
 * A `milestones` reducer without cases: every action leaves its state unchanged.
 */
import { createSlice } from '@reduxjs/toolkit'

export const reducers = { milestones: createSlice({ name: 'milestones', initialState: {}, reducers: {} }).reducer }
