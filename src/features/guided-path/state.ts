import { createSlice } from '@reduxjs/toolkit'

/** Per-baby state of the older weekly guide. */
const guide = createSlice({
  name: 'guide',
  initialState: { stored: {} as Record<string, unknown>, selectedWeek: null as number | null },
  reducers: {},
}).reducer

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
export const storedReducers = { guide, orvanta }
