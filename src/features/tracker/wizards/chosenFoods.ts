/*
 * Holds the foods chosen for a log together with the remarks on each, as plain functions that a
 * slice can use as its reducers. Those change the log in place, which works because Redux Toolkit
 * hands reducers a draft. `withoutFoods` returns a copy instead, so it also suits a log outside a
 * reducer.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import type { PickedFood } from '@/model/foods'

export type TrackerSelectedFood = PickedFood & {
  notes?: string
  reactions?: string[]
  /** Of a meal: its allergens. */
  contains?: string[]
}

/** What was eaten, and how it went. */
export type ChosenFoods = {
  /** Or meals. */
  selectedFoods: TrackerSelectedFood[]
  /** Taken out again, with what was said of them: a slip of the thumb loses nothing. */
  takenOut: TrackerSelectedFood[]
}

export const noFoods: ChosenFoods = { selectedFoods: [], takenOut: [] }

type OfFood<Said> = PayloadAction<{ foodId: string } & Said>

/**
 * Remarks on a food that isn't selected are dropped without an error.
 */
function say({ selectedFoods }: ChosenFoods, foodId: string, said: Partial<TrackerSelectedFood>) {
  const food = selectedFoods.find(({ id }) => id === foodId)
  if (food) Object.assign(food, said)
}

export function chooseFoods(log: ChosenFoods, { payload: foods }: PayloadAction<TrackerSelectedFood[]>) {
  const before = [...log.selectedFoods, ...log.takenOut]
  // What was said before is spread first and the picked food over it. Old {id: a, notes: 'x'} and
  // picked {id: a} give {id: a, notes: 'x'}; a picked food that brings its own `notes` replaces
  // them.
  log.selectedFoods = foods.map((food) => ({ ...before.find(({ id }) => id === food.id), ...food }))
  log.takenOut = before.filter(({ id }) => foods.every((food) => food.id !== id))
}

export const noteFood = (log: ChosenFoods, { payload: { foodId, notes } }: OfFood<{ notes: string }>) =>
  say(log, foodId, { notes })

export const noteReactions = (log: ChosenFoods, { payload }: OfFood<{ reactions: string[] }>) =>
  say(log, payload.foodId, { reactions: payload.reactions })

export const withoutFoods = <Log extends ChosenFoods>(log: Log, ids: readonly string[]): Log => ({
  ...log,
  selectedFoods: log.selectedFoods.filter(({ id }) => !ids.includes(id)),
})

export const idsOf = (foods: readonly TrackerSelectedFood[]) => foods.map(({ id }) => id)
export const titlesOf = (foods: readonly TrackerSelectedFood[]) => foods.map(({ title }) => title).join(', ')
