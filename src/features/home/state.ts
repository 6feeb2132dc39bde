/*
 * Remembers which meals were sent for which baby by listening to the pending actions of four API
 * calls. An entry is therefore there before the service answers, and nothing here takes it out
 * again.
 */
import { createSlice, isAnyOf } from '@reduxjs/toolkit'
import { recipesApi, stagesApi, trackerApi } from '@/core/rest'

const { logRecipe, logRecipes } = trackerApi.endpoints
const isMealSent = isAnyOf(
  stagesApi.endpoints.markRecipeAsDoneV3.matchPending,
  recipesApi.endpoints.logCustomizedRecipe.matchPending,
  logRecipe.matchPending,
)

/**
 * Writing and looking up both go through this key, so its form can change only here.
 */
const nameOf = (babyId: string, recipeId: string) => `${babyId} ${recipeId}`

/** The meals that this parent has logged since the app was started, on whichever page. */
const cookedHere = createSlice({
  name: 'cookedHere',
  initialState: [] as string[],
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addMatcher(isMealSent, (state, { meta: { arg } }) => {
        state.push(nameOf(arg.originalArgs.babyId, arg.originalArgs.recipeId))
      })
      .addMatcher(logRecipes.matchPending, (state, { meta: { arg } }) => {
        // One call may carry several recipes of the same baby; each becomes an entry of its own.
        const { babyId, recipes } = arg.originalArgs
        state.push(...recipes.map(({ id }) => nameOf(babyId, id)))
      })
  },
})

export const reducers = { cookedHere: cookedHere.reducer }

export const isCookedHere = (cooked: readonly string[], babyId: string, recipeId: string): boolean =>
  cooked.includes(nameOf(babyId, recipeId))
