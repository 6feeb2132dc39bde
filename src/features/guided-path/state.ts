import { createSlice } from '@reduxjs/toolkit'

/** Per-baby state of the older weekly guide. */
export const guideReducer = createSlice({
  name: 'guide',
  initialState: { stored: {} as Record<string, unknown>, selectedWeek: null as number | null },
  reducers: {},
}).reducer

/** Selections of the add-foods and generate-meals flows. */
export const stagesReducer = createSlice({ name: 'stages', initialState: {}, reducers: {} }).reducer

export const commonAllergensReducer = createSlice({
  name: 'commonAllergens',
  initialState: { items: [] as unknown[], sortOptions: {}, activeSort: {} },
  reducers: {},
}).reducer

/** Per-baby local flags of the older guided path. */
export const orvantaReducer = createSlice({
  name: 'orvanta',
  initialState: { stored: {} as Record<string, unknown>, migratedFromGuide: false },
  reducers: {},
}).reducer
