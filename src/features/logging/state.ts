import { createSlice } from '@reduxjs/toolkit'
import { getCalendarKey } from '@/core/dates'

export { trackerAnalyticsMiddleware } from './trackerAnalytics'

export const trackerReducer = createSlice({
  name: 'tracker',
  initialState: () => ({
    calendarKey: getCalendarKey(),
    lastCreatedLogId: null as string | null,
    isFetching: false,
    errors: null as unknown,
    noteLogs: [] as unknown[],
  }),
  reducers: {},
}).reducer

/** The meal-logging wizard of the older experience. */
export const logRecipeReducer = createSlice({ name: 'logRecipe', initialState: {}, reducers: {} }).reducer

export const trackerFoodLogReducer = createSlice({
  name: 'trackerFoodLog',
  initialState: { selectedDate: null as Date | null, selectedFoods: [] as unknown[] },
  reducers: {},
}).reducer

export const trackerMealLogReducer = createSlice({
  name: 'trackerMealLog',
  initialState: { selectedDate: null as Date | null, selectedMeals: [] as unknown[] },
  reducers: {},
}).reducer

export const trackerNoteLogReducer = createSlice({
  name: 'trackerNoteLog',
  initialState: { selectedDate: null as Date | null, notes: [] as unknown[] },
  reducers: {},
}).reducer

export const editReactionReducer = createSlice({
  name: 'editReaction',
  initialState: { editingReaction: null as unknown, shouldReopenBottomSheet: false },
  reducers: {},
}).reducer
