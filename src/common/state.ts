import { createSlice } from '@reduxjs/toolkit'
import { onboardingV3Reducer } from './questionnaire/slice'
import { stagesReducer } from './stages'

/** The sheet that logs a food or a meal from its page. */
const logRecipe = createSlice({ name: 'logRecipe', initialState: {}, reducers: {} }).reducer

/** What several features choose or begin together. */
export const reducers = { onboardingV3: onboardingV3Reducer, stages: stagesReducer, logRecipe }
