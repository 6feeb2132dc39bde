/*
 * Holds the sort options of the common allergens and the order in force, for the sort form to read
 * and change.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SortOption } from '@/model/sorting'

/** Nothing as long as no order is chosen. */
type ActiveSort = Partial<SortOption>

type CommonAllergens = { items: unknown[]; sortOptions: Record<string, SortOption>; activeSort: ActiveSort }

const initialState: CommonAllergens = { items: [], sortOptions: {}, activeSort: {} }

const commonAllergens = createSlice({
  name: 'commonAllergens',
  initialState,
  reducers: {
    setSortOptions(state, { payload }: PayloadAction<CommonAllergens['sortOptions']>) {
      state.sortOptions = payload
    },
    // Replaces the whole order instead of merging, so a payload of `{}` leaves no key behind and
    // thereby resets it.
    setActiveSort(state, { payload }: PayloadAction<ActiveSort>) {
      state.activeSort = payload
    },
  },
})

export const commonAllergensReducer = commonAllergens.reducer
export const { setSortOptions, setActiveSort } = commonAllergens.actions
