import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { LoggedType } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'
import { type ChosenDay, dayOf, noDay } from './day'
import type { Wizard } from './useWizardSave'

export type TrackerSelectedFood = PickedFood & {
  notes?: string
  reactions?: string[]
  /** Of a meal: of its recipe. */
  allergens?: string[]
}

export type FoodLog = ChosenDay & {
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
    putTrackerFoodLog: (_, { payload }: PayloadAction<FoodLog>) => payload,
    setTrackerSelectedFoods: (state, { payload: foods }: PayloadAction<TrackerSelectedFood[]>) => {
      const before = [...state.selectedFoods, ...state.takenOut]
      state.selectedFoods = foods.map((food) => ({ ...before.find(({ id }) => id === food.id), ...food }))
      state.takenOut = before.filter(({ id }) => foods.every((food) => food.id !== id))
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
  putTrackerFoodLog,
  setTrackerSelectedFoods,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  setTrackerDayNote,
  resetTrackerFoodLog,
} = trackerFoodLog.actions

export const foodWizard: Wizard<FoodLog> = {
  name: 'foods',
  of: ({ trackerFoodLog }) => trackerFoodLog,
  put: putTrackerFoodLog,
  reset: resetTrackerFoodLog,
  isEmpty: ({ selectedFoods, note }) => selectedFoods.length === 0 && !note.trim(),
  without: (log, ids) => ({
    ...log,
    note: '',
    selectedFoods: log.selectedFoods.filter(({ id }) => !ids.includes(id)),
  }),
}
