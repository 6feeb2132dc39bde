import { createSlice } from '@reduxjs/toolkit'
import { getCalendarKey } from '@/model/days'
import { trackerAnalyticsMiddleware } from './trackerAnalytics'

const tracker = createSlice({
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

const trackerFoodLog = createSlice({
  name: 'trackerFoodLog',
  initialState: { selectedDate: null as Date | null, selectedFoods: [] as unknown[] },
  reducers: {},
}).reducer

const trackerMealLog = createSlice({
  name: 'trackerMealLog',
  initialState: { selectedDate: null as Date | null, selectedMeals: [] as unknown[] },
  reducers: {},
}).reducer

const trackerNoteLog = createSlice({
  name: 'trackerNoteLog',
  initialState: { selectedDate: null as Date | null, notes: [] as unknown[] },
  reducers: {},
}).reducer

export const reducers = { tracker, trackerFoodLog, trackerMealLog, trackerNoteLog }
export const middleware = [trackerAnalyticsMiddleware]
