/*
 * Keeps the log of foods in the store and describes how it is saved. The slice joins what every
 * log begins with to the chosen foods, whose reducers come from `chosenFoods`. `foodWizard`
 * bundles the selector, the actions, the routes and the parts to send, so that code written
 * against `WizardToSave` can handle this log without knowing about foods.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { Routes } from '@/core/navigation'
import { type BegunLog, notBegun, onDay } from './begun'
import {
  type ChosenFoods,
  chooseFoods,
  idsOf,
  noFoods,
  noteFood,
  noteReactions,
  titlesOf,
  withoutFoods,
} from './chosenFoods'
import { partOf } from './parts'
import { toFoodLog } from './toFoodLog'
import type { WizardToSave } from './useWizardSave'

export type FoodLog = BegunLog & ChosenFoods

const initialState: FoodLog = { ...notBegun, ...noFoods }

/** The foods that a parent is logging. */
const trackerFoodLog = createSlice({
  name: 'trackerFoodLog',
  initialState,
  reducers: {
    // Spreads over `initialState`, not over the present log, so the foods and remarks of the log
    // before don't come along.
    initializeTrackerFoodLog: (_, { payload }: PayloadAction<BegunLog>) => ({ ...initialState, ...payload }),
    setTrackerSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...onDay(payload) }),
    putTrackerFoodLog: (_, { payload }: PayloadAction<FoodLog>) => payload,
    setTrackerSelectedFoods: chooseFoods,
    setTrackerFoodNotes: noteFood,
    setTrackerFoodReactions: noteReactions,
  },
})

export const trackerFoodLogReducer = trackerFoodLog.reducer
export const {
  initializeTrackerFoodLog,
  setTrackerSelectedDate,
  putTrackerFoodLog,
  setTrackerSelectedFoods,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
} = trackerFoodLog.actions

export const foodWizard: WizardToSave<FoodLog> = {
  of: ({ trackerFoodLog }) => trackerFoodLog,
  setDay: setTrackerSelectedDate,
  put: putTrackerFoodLog,
  begin: initializeTrackerFoodLog,
  isEmpty: ({ selectedFoods }) => selectedFoods.length === 0,
  // All foods go out in a single write. Foods a and b make one part with the key 'foods' and the
  // ids [a, b], so one answer counts for both.
  partsOf: (log) => [
    partOf(
      'createLogs',
      { babyId: log.babyId, logs: log.selectedFoods.map((food) => toFoodLog(food, log)) },
      { key: 'foods', ids: idsOf(log.selectedFoods), title: titlesOf(log.selectedFoods) },
    ),
  ],
  without: withoutFoods,
  alertOfRefusal: 'Failed to log foods. Please try again.',
  first: Routes.trackerSelectDateV3,
  last: Routes.trackerConfirmFoodsV3,
}
