/*
 * Gathers the tracker's reducers and middleware for the store, and keeps the day on show. The logs
 * of the wizards live in slices of their own, beside that day.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getCalendarKey } from '@/model/days'
import { olderTrackerLogReducer } from './older/olderLog'
import { trackerAnalyticsMiddleware } from './trackerAnalytics'
import { trackerFoodLogReducer } from './wizards/foodLog'
import { trackerMealLogReducer } from './wizards/mealLog'
import { trackerNoteLogReducer } from './wizards/noteLog'

/**
 * The initial state is a function, so today is worked out when the reducer needs it, not on
 * import.
 */
const tracker = createSlice({
  name: 'tracker',
  /** The day that the tracker shows. */
  initialState: () => ({ calendarKey: getCalendarKey() }),
  reducers: {
    setCalendarKey: (state, { payload }: PayloadAction<string>) => {
      state.calendarKey = payload
    },
  },
})

export const { setCalendarKey } = tracker.actions

/**
 * The keys matter: `olderWizard.of` reads `olderTrackerLog` by name.
 */
export const reducers = {
  tracker: tracker.reducer,
  trackerFoodLog: trackerFoodLogReducer,
  trackerMealLog: trackerMealLogReducer,
  trackerNoteLog: trackerNoteLogReducer,
  olderTrackerLog: olderTrackerLogReducer,
}
export const middleware = [trackerAnalyticsMiddleware]
