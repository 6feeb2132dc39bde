import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RecipeList } from '@/core/rest'
import type { PickedFood } from '@/model/foods'

export type LogRecipeStep = 'selectFoods' | 'addDetails' | 'createNewList'

export interface LogRecipe {
  currentStep: LogRecipeStep
  /** What was eaten with the meal beyond its recipe. */
  additionalFoods: PickedFood[]
  selectedFoodIds: string[]
  /** "yyyy-MM-dd". */
  selectedDate: string | null
  /** Of the first attempt to save. A second one keeps it, or what was stored after all could not be told. */
  ts: number | null
  /** What the parent chose; nothing as long as they have left the heart as it is. */
  addToFavorites: boolean | null
  selectedLists: Pick<RecipeList, 'listId' | 'listTitle'>[]
  reactions: string[]
  notes: string
}

const initialState: LogRecipe = {
  currentStep: 'addDetails',
  additionalFoods: [],
  selectedFoodIds: [],
  selectedDate: null,
  ts: null,
  addToFavorites: null,
  selectedLists: [],
  reactions: [],
  notes: '',
}

const set =
  <Field extends keyof LogRecipe>(field: Field) =>
  (state: LogRecipe, { payload }: PayloadAction<LogRecipe[Field]>) => {
    state[field] = payload
  }

/** What a parent is telling about a food or a meal on its page, until it is saved. Each opening of the sheet begins anew. */
const logRecipe = createSlice({
  name: 'logRecipe',
  initialState,
  reducers: {
    /** A food is logged at once; of a meal everything counts as eaten until the parent says otherwise. */
    initializeLogRecipe: (_, { payload }: PayloadAction<Pick<LogRecipe, 'currentStep' | 'selectedFoodIds'>>) => ({
      ...initialState,
      ...payload,
    }),
    setCurrentStep: set('currentStep'),
    setSelectedFoodIds: set('selectedFoodIds'),
    /** New foods are ticked; what was ticked or not before stays so. */
    setAdditionalFoods: (state, { payload: foods }: PayloadAction<PickedFood[]>) => {
      const isIn = (list: readonly PickedFood[], id: string) => list.some((food) => food.id === id)
      const added = foods.filter(({ id }) => !isIn(state.additionalFoods, id) && !state.selectedFoodIds.includes(id))
      const removed = state.additionalFoods.filter(({ id }) => !isIn(foods, id))
      state.selectedFoodIds = [
        ...state.selectedFoodIds.filter((id) => !isIn(removed, id)),
        ...added.map(({ id }) => id),
      ]
      state.additionalFoods = foods
    },
    setSelectedDate: (state, { payload }: PayloadAction<string>) => {
      state.selectedDate = payload
      state.ts = null
    },
    setSavingTs: set('ts'),
    setAddToFavorites: set('addToFavorites'),
    setSelectedLists: set('selectedLists'),
    setReactions: set('reactions'),
    setNotes: set('notes'),
  },
})

export const logRecipeReducer = logRecipe.reducer
export const {
  initializeLogRecipe,
  setCurrentStep,
  setSelectedFoodIds,
  setAdditionalFoods,
  setSelectedDate,
  setSavingTs,
  setAddToFavorites,
  setSelectedLists,
  setReactions,
  setNotes,
} = logRecipe.actions
