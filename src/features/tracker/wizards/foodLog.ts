import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PickedFood } from '@/model/foods'
import { type ChosenDay, dayOf, noDay } from './day'

export type TrackerSelectedFood = PickedFood & { notes?: string; reactions?: string[] }

type FoodLog = ChosenDay & { selectedFoods: TrackerSelectedFood[] }

const initialState: FoodLog = { ...noDay, selectedFoods: [] }

const change = ({ selectedFoods }: FoodLog, foodId: string, changes: Partial<TrackerSelectedFood>) => {
  const food = selectedFoods.find(({ id }) => id === foodId)
  if (food) Object.assign(food, changes)
}

/** The foods that a parent is logging. */
const trackerFoodLog = createSlice({
  name: 'trackerFoodLog',
  initialState,
  reducers: {
    initializeTrackerFoodLog: (_, { payload }: PayloadAction<string>) => ({ ...initialState, ...dayOf(payload) }),
    setTrackerSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...dayOf(payload) }),
    setTrackerSavingTs: (state, { payload }: PayloadAction<number>) => {
      state.ts = payload
    },
    setTrackerSelectedFoods: (state, { payload }: PayloadAction<TrackerSelectedFood[]>) => {
      state.selectedFoods = payload
    },
    setTrackerFoodNotes: (state, { payload }: PayloadAction<{ foodId: string; notes: string }>) =>
      change(state, payload.foodId, { notes: payload.notes }),
    setTrackerFoodReactions: (state, { payload }: PayloadAction<{ foodId: string; reactions: string[] }>) =>
      change(state, payload.foodId, { reactions: payload.reactions }),
    resetTrackerFoodLog: () => initialState,
  },
})

export const trackerFoodLogReducer = trackerFoodLog.reducer
export const {
  initializeTrackerFoodLog,
  setTrackerSelectedDate,
  setTrackerSavingTs,
  setTrackerSelectedFoods,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  resetTrackerFoodLog,
} = trackerFoodLog.actions
