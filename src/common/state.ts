import { createSlice } from '@reduxjs/toolkit'
import { stagesReducer } from './stages'

/** The sheet that logs a food or a meal from its page. */
const logRecipe = createSlice({ name: 'logRecipe', initialState: {}, reducers: {} }).reducer

const editReaction = createSlice({
  name: 'editReaction',
  initialState: { editingReaction: null as unknown, shouldReopenBottomSheet: false },
  reducers: {},
}).reducer

/** What several features choose or begin together. */
export const reducers = { stages: stagesReducer, logRecipe, editReaction }
