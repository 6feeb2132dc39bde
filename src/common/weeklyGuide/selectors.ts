/*
 * Reads the guide progress of the active baby; while that baby has no entry, each selector answers
 * a fallback.
 */
import { type RootState, selectActiveBabyId } from '@/core/store'
import type { GuidedRecipe } from './slice'

const progressOf = (state: RootState) => state.guide.stored[selectActiveBabyId(state)]

/**
 * One shared array: a new one on each call would look like a change to subscribers and render them
 * again.
 */
const NONE: readonly GuidedRecipe[] = []

/** Of the active baby, as are the others. */
export const recipeStatusSelector = (state: RootState) => progressOf(state)?.recipesStatus ?? NONE
export const currentWeekSelector = (state: RootState) => progressOf(state)?.currentWeek ?? ''
export const nextMealSelector = (state: RootState) => progressOf(state)?.nextMeal ?? null
export const acceptedAllergenTermsSelector = (state: RootState) => Boolean(progressOf(state)?.acceptedAllergenTerms)
