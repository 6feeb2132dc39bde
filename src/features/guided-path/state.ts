import { createSlice } from '@reduxjs/toolkit'
import { guideReducer } from '@/common/weeklyGuide/slice'

const commonAllergens = createSlice({
  name: 'commonAllergens',
  initialState: { items: [] as unknown[], sortOptions: {}, activeSort: {} },
  reducers: {},
}).reducer

/** Per-baby local flags of the older guided path. */
const orvanta = createSlice({
  name: 'orvanta',
  initialState: { stored: {} as Record<string, unknown>, migratedFromGuide: false },
  reducers: {},
}).reducer

/** Stays when the parent signs out. */
export const lastingReducers = { commonAllergens }

/** What parents marked here stands nowhere but on the device, under a key of its own, and stays when they sign out. */
export const storedReducers = { guide: guideReducer, orvanta }
