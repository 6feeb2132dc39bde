import { createSlice } from '@reduxjs/toolkit'

export const milestonesReducer = createSlice({ name: 'milestones', initialState: {}, reducers: {} }).reducer
