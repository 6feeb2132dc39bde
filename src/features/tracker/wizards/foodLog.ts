import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { LoggedType } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'
import { type ChosenDay, dayOf, noDay } from './day'

export type TrackerSelectedFood = PickedFood & {
  notes?: string
  reactions?: string[]
  /** Of a meal: of its recipe. */
  allergens?: string[]
}

type FoodLog = ChosenDay & {
  /** In the older experience foods, meals and notes take one way. */
  type: LoggedType
  /** Or meals. */
  selectedFoods: TrackerSelectedFood[]
  /** Taken out again, with what was said of them: a slip of the thumb loses nothing. */
  takenOut: TrackerSelectedFood[]
  /** Of the day alone. */
  note: string
}

const initialState: FoodLog = { ...noDay, type: 'food', selectedFoods: [], takenOut: [], note: '' }

const change = ({ selectedFoods }: FoodLog, foodId: string, changes: Partial<TrackerSelectedFood>) => {
  const food = selectedFoods.find(({ id }) => id === foodId)
  if (food) Object.assign(food, changes)
}

/** What a parent is logging. */
const trackerFoodLog = createSlice({
  name: 'trackerFoodLog',
  initialState,
  reducers: {
    initializeTrackerFoodLog: (_, { payload }: PayloadAction<string>) => ({ ...initialState, ...dayOf(payload) }),
    beginTrackerLog: (_, { payload: type }: PayloadAction<LoggedType>) => ({ ...initialState, type }),
    setTrackerSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...dayOf(payload) }),
    setTrackerSavingTs: (state, { payload }: PayloadAction<number>) => {
      state.ts = payload
    },
    setTrackerSelectedFoods: (state, { payload: foods }: PayloadAction<TrackerSelectedFood[]>) => {
      const before = [...state.selectedFoods, ...state.takenOut]
      state.selectedFoods = foods.map((food) => ({ ...before.find(({ id }) => id === food.id), ...food }))
      state.takenOut = before.filter(({ id }) => foods.every((food) => food.id !== id))
    },
    /** What is stored leaves the list, so that another try sends only the rest; by then it may be another log's. */
    removeStoredFoods: (state, { payload }: PayloadAction<{ ts: number; foods: readonly TrackerSelectedFood[] }>) => {
      if (state.ts !== payload.ts) return
      state.selectedFoods = state.selectedFoods.filter(({ id }) => payload.foods.every((food) => food.id !== id))
    },
    setTrackerFoodNotes: (state, { payload }: PayloadAction<{ foodId: string; notes: string }>) =>
      change(state, payload.foodId, { notes: payload.notes }),
    setTrackerFoodReactions: (state, { payload }: PayloadAction<{ foodId: string; reactions: string[] }>) =>
      change(state, payload.foodId, { reactions: payload.reactions }),
    setTrackerDayNote: (state, { payload }: PayloadAction<string>) => {
      state.note = payload
    },
    resetTrackerFoodLog: () => initialState,
  },
})

export const trackerFoodLogReducer = trackerFoodLog.reducer
export const {
  initializeTrackerFoodLog,
  beginTrackerLog,
  setTrackerSelectedDate,
  setTrackerSavingTs,
  setTrackerSelectedFoods,
  removeStoredFoods,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  setTrackerDayNote,
  resetTrackerFoodLog,
} = trackerFoodLog.actions
