import { createSlice } from '@reduxjs/toolkit'
import { orvantaReducer } from '@/common/chapters/flags'
import { guideReducer } from '@/common/weeklyGuide/slice'

const commonAllergens = createSlice({
  name: 'commonAllergens',
  initialState: { items: [] as unknown[], sortOptions: {}, activeSort: {} },
  reducers: {},
}).reducer

/** Stays when the parent signs out. */
export const lastingReducers = { commonAllergens }

/** What parents marked here stands nowhere but on the device, under a key of its own, and stays when they sign out. */
export const storedReducers = { guide: guideReducer, orvanta: orvantaReducer }
