/*
 * Keeps the progress of each baby under its identifier, and beside it one selected week that all
 * babies share. The reducers that write progress start from begun when the baby has no entry yet,
 * so no step has to come first.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type GuidedRecipe = { weekId: string; recipeId: string; status: 'cooked' | 'skipped' }

export type GuideProgress = {
  currentWeek: string
  recipesStatus: GuidedRecipe[]
  nextMeal: object | null
  acceptedAllergenTerms: boolean
}

/**
 * A function, so that each baby gets a recipesStatus array of its own.
 */
const begun = (): GuideProgress => ({
  currentWeek: 'introduction',
  recipesStatus: [],
  nextMeal: null,
  acceptedAllergenTerms: true,
})

type OfBaby = { identifier: string }

/** The older weekly guide. What was marked in it stands nowhere but on the device, for each baby apart. */
const guide = createSlice({
  name: 'guide',
  initialState: { stored: {} as Record<string, GuideProgress | undefined>, selectedWeek: 'introduction' },
  reducers: {
    // Moves the selected week along; setSelectedWeek leaves the current week as it is.
    setCurrentWeek(state, { payload: { identifier, weekId } }: PayloadAction<OfBaby & { weekId: string }>) {
      state.stored[identifier] = { ...(state.stored[identifier] ?? begun()), currentWeek: weekId }
      state.selectedWeek = weekId
    },
    setSelectedWeek(state, { payload }: PayloadAction<string>) {
      state.selectedWeek = payload
    },
    // The whole payload becomes the meal, its identifier included.
    setNextMeal({ stored }, { payload }: PayloadAction<OfBaby>) {
      stored[payload.identifier] = { ...(stored[payload.identifier] ?? begun()), nextMeal: payload }
    },
    setAcceptedAllergenTerms(
      { stored },
      { payload: { identifier, value } }: PayloadAction<OfBaby & { value: boolean }>,
    ) {
      stored[identifier] = { ...(stored[identifier] ?? begun()), acceptedAllergenTerms: value }
    },
    /** Marks a recipe of a week, or takes the same mark back. */
    trackRecipe({ stored }, { payload: { identifier, recipe } }: PayloadAction<OfBaby & { recipe: GuidedRecipe }>) {
      const progress = stored[identifier] ?? begun()
      // Stored before the list changes: a fresh entry from begun isn't part of the state yet, and
      // its mark would be lost.
      stored[identifier] = progress
      const { recipesStatus } = progress
      const index = recipesStatus.findIndex(
        ({ recipeId, weekId }) => recipeId === recipe.recipeId && weekId === recipe.weekId,
      )
      // Without a match index is -1, so the status is undefined and the mark goes to the end. With
      // a match at 1 and another status, splice(1, 1, recipe) replaces it in place.
      if (recipesStatus[index]?.status === recipe.status) recipesStatus.splice(index, 1)
      else recipesStatus.splice(index < 0 ? recipesStatus.length : index, 1, recipe)
    },
  },
})

export const guideReducer = guide.reducer
export const { setCurrentWeek, setSelectedWeek, setNextMeal, setAcceptedAllergenTerms, trackRecipe } = guide.actions
