import { createSlice } from '@reduxjs/toolkit'

/** Selections of the add-foods and generate-meals flows. */
const stages = createSlice({ name: 'stages', initialState: {}, reducers: {} }).reducer

/** The sheet that logs a food or a meal from its page. */
const logRecipe = createSlice({ name: 'logRecipe', initialState: {}, reducers: {} }).reducer

const editReaction = createSlice({
  name: 'editReaction',
  initialState: { editingReaction: null as unknown, shouldReopenBottomSheet: false },
  reducers: {},
}).reducer

/** What several features choose or begin together. */
export const reducers = { stages, logRecipe, editReaction }
