/*
 * Keeps the log of meals in the store, from the ticks in the list to the writes that are sent.
 * Ticked meals may lack their foods; selected meals have them. What is said of a meal lies beside
 * it, in records keyed by its id, so notes and reactions outlast a change of the selection.
 * `mealWizard` brings the two together again when it makes one write of each selected meal.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { newMealLog } from '@/common/logging/newMealLog'
import { Routes } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'
import type { SizedImage } from '@/model/records'
import { toggled } from '@/model/toggled'
import { type BegunLog, notBegun, onDay } from './begun'
import { partOf } from './parts'
import type { WizardToSave } from './useWizardSave'

export type TrackerSelectedMeal = {
  id: string
  title: string
  image?: Pick<SizedImage, 'sizes'>
  allergens?: string[]
  /** Of the recipe. */
  foods: PickedFood[]
}

/** A meal in the list. Its foods may still have to be loaded. */
export type TickedMeal = Omit<TrackerSelectedMeal, 'foods'> & Partial<Pick<TrackerSelectedMeal, 'foods'>>

type OfMeal<Value> = { [mealId: string]: Value | undefined }

export type MealLog = BegunLog & {
  /**
   * Runs ahead of `selectedMeals` while meals are being ticked; `setTrackerSelectedMeals` makes
   * the two equal again.
   */
  tickedMeals: TickedMeal[]
  /**
   * The meals that are sent. A tick alone doesn't change them.
   */
  selectedMeals: TrackerSelectedMeal[]
  /** What the parent added to the recipe. */
  additionalFoodsByMeal: OfMeal<PickedFood[]>
  /** What was eaten, of the recipe and beyond. */
  selectedFoodIdsByMeal: OfMeal<string[]>
  /**
   * Which meals are unfolded on the page; it isn't part of what is sent.
   */
  expandedMealIds: string[]
  notesByMeal: OfMeal<string>
  reactionsByMeal: OfMeal<string[]>
}

const initialState: MealLog = {
  ...notBegun,
  tickedMeals: [],
  selectedMeals: [],
  additionalFoodsByMeal: {},
  selectedFoodIdsByMeal: {},
  expandedMealIds: [],
  notesByMeal: {},
  reactionsByMeal: {},
}

/**
 * A `Map` keeps the place of the first food with an id, but the value of the last: [a1, b, a2]
 * with a1 and a2 sharing an id gives [a2, b].
 */
const withoutRepeats = (foods: readonly PickedFood[]) => [...new Map(foods.map((food) => [food.id, food])).values()]

/** The recipe's foods, then those that were added. */
export const foodsOfMeal = ({ additionalFoodsByMeal }: MealLog, { id, foods }: TrackerSelectedMeal): PickedFood[] =>
  withoutRepeats([...foods, ...(additionalFoodsByMeal[id] ?? [])])

/**
 * The order is that of `foodsOfMeal`, not that in which the foods were ticked. A meal without an
 * entry in `selectedFoodIdsByMeal` yields no foods, since the `undefined` from `?.` fails the
 * filter.
 */
export const eatenFoods = (state: MealLog, meal: TrackerSelectedMeal): PickedFood[] =>
  foodsOfMeal(state, meal).filter(({ id }) => state.selectedFoodIdsByMeal[meal.id]?.includes(id))

/** The meals that a parent is logging. */
const trackerMealLog = createSlice({
  name: 'trackerMealLog',
  initialState,
  reducers: {
    initializeTrackerMealLog: (_, { payload }: PayloadAction<BegunLog>) => ({ ...initialState, ...payload }),
    setTrackerMealSelectedDate: (state, { payload }: PayloadAction<string>) => ({ ...state, ...onDay(payload) }),
    putTrackerMealLog: (_, { payload }: PayloadAction<MealLog>) => payload,
    tickTrackerMeals: (state, { payload }: PayloadAction<TickedMeal[]>) => {
      state.tickedMeals = payload
    },
    /** All foods of a new meal count as eaten; what was said of a meal that was there before stays. */
    setTrackerSelectedMeals: (state, { payload: meals }: PayloadAction<TrackerSelectedMeal[]>) => {
      const before = state.selectedFoodIdsByMeal
      state.selectedMeals = meals
      state.tickedMeals = meals
      // The record is built anew, so a meal that is no longer selected loses its ticks and counts
      // as new if it comes back, while its added foods, notes and reactions stay. `??` lets an
      // empty list stand: a meal whose foods were all unticked doesn't get them back when the
      // meals are confirmed again.
      state.selectedFoodIdsByMeal = Object.fromEntries(
        meals.map(({ id, foods }) => [id, before[id] ?? foods.map((food) => food.id)]),
      )
    },
    /** Foods chosen for a meal: those that it lacks are added, those not chosen stay listed without a tick. */
    setTrackerMealFoods: (state, { payload }: PayloadAction<{ mealId: string; foods: PickedFood[] }>) => {
      const { mealId, foods } = payload
      const meal = state.selectedMeals.find(({ id }) => id === mealId)
      // Without this, foods would be recorded under a meal that isn't in the log.
      if (!meal) return
      const ofRecipe = new Set(meal.foods.map(({ id }) => id))
      const more = foods.filter(({ id }) => !ofRecipe.has(id))
      // Foods added earlier stay even if they aren't chosen now. With recipe [a, b], added [c] and
      // chosen [a, d], the added foods become [c, d] and the eaten ones [a, d], which leaves b and
      // c listed but not eaten.
      state.additionalFoodsByMeal[mealId] = withoutRepeats([...(state.additionalFoodsByMeal[mealId] ?? []), ...more])
      state.selectedFoodIdsByMeal[mealId] = foods.map(({ id }) => id)
    },
    toggleTrackerMealFood: (state, { payload }: PayloadAction<{ mealId: string; foodId: string }>) => {
      const { mealId, foodId } = payload
      state.selectedFoodIdsByMeal[mealId] = toggled(state.selectedFoodIdsByMeal[mealId] ?? [], foodId)
    },
    setTrackerMealNotes: (state, { payload }: PayloadAction<{ mealId: string; notes: string }>) => {
      state.notesByMeal[payload.mealId] = payload.notes
    },
    setTrackerMealReactions: (state, { payload }: PayloadAction<{ mealId: string; reactions: string[] }>) => {
      state.reactionsByMeal[payload.mealId] = payload.reactions
    },
    toggleTrackerMealExpansion: (state, { payload }: PayloadAction<string>) => {
      state.expandedMealIds = toggled(state.expandedMealIds, payload)
    },
  },
})

export const trackerMealLogReducer = trackerMealLog.reducer
export const {
  initializeTrackerMealLog,
  setTrackerMealSelectedDate,
  putTrackerMealLog,
  tickTrackerMeals,
  setTrackerSelectedMeals,
  setTrackerMealFoods,
  toggleTrackerMealFood,
  setTrackerMealNotes,
  setTrackerMealReactions,
  toggleTrackerMealExpansion,
} = trackerMealLog.actions

export const mealWizard: WizardToSave<MealLog> = {
  of: ({ trackerMealLog }) => trackerMealLog,
  setDay: setTrackerMealSelectedDate,
  put: putTrackerMealLog,
  begin: initializeTrackerMealLog,
  // Ticks count as well: a log whose meals were ticked but not yet confirmed isn't empty.
  isEmpty: ({ tickedMeals, selectedMeals }) => tickedMeals.length === 0 && selectedMeals.length === 0,
  areTogether: true,
  // Each meal is a part with its own key. Because `areTogether` is set, `sendParts` sends them all
  // at once, and a refused meal doesn't hold back the others.
  partsOf: (log) =>
    log.selectedMeals.map((meal) => {
      const { babyId, calendarKey, ts, notesByMeal, reactionsByMeal } = log
      const { id, title } = meal
      const told = { note: notesByMeal[id], reactions: reactionsByMeal[id], eaten: eatenFoods(log, meal) }
      const sent = newMealLog({ recipeId: id, calendarKey, ts, ...told })
      return partOf('logCustomizedRecipe', { babyId, ...sent }, { key: id, ids: [id], title })
    }),
  // Both lists must lose the meals. Left in `tickedMeals`, they would still show as chosen in the
  // list and keep the log from counting as empty; left in `selectedMeals`, they would be sent
  // again. The records keyed by meal id can stay, since `partsOf` starts from `selectedMeals`.
  without: (log, ids) => ({
    ...log,
    tickedMeals: log.tickedMeals.filter(({ id }) => !ids.includes(id)),
    selectedMeals: log.selectedMeals.filter(({ id }) => !ids.includes(id)),
  }),
  alertOfRefusal: 'Failed to log meals. Please try again.',
  first: Routes.trackerSelectDateMealV3,
  last: Routes.trackerConfirmMealV3,
}
