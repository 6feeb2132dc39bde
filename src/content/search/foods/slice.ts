/*
 * Holds the state of the food search: the list itself, the text being typed, the suggestions flag
 * and the last tab per food. The list is run by the reducer of foodList, to which matching actions
 * are passed on, while the other fields are set here.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { setSelectedLanguage } from '@/core/store'
import type { FoodList } from './createFoodList'
import { foodList } from './list'

type FoodSearchState = {
  /** What was found, and by which search. */
  list: FoodList
  /** What is typed, whether it was searched for or not. */
  searchTerm: string
  showSuggestions: boolean
  /** The section of a food's page that was read last. */
  selectedTabByFoodId: Record<string, string>
}

/**
 * The list is missing on purpose of a reset: foodList's own reducer looks after it.
 */
const blank = { searchTerm: '', showSuggestions: false, selectedTabByFoodId: {} }

const searchSlice = createSlice({
  name: 'search',
  initialState: { ...blank, list: { found: null, asked: null } } as FoodSearchState,
  reducers: {
    setSelectedTabForFoodId: (state, { payload: { id, tab } }: PayloadAction<{ id: string; tab: string }>) => {
      state.selectedTabByFoodId[id] = tab
    },
    setShowSuggestions: (state, { payload }: PayloadAction<boolean>) => {
      state.showSuggestions = payload
    },
    setSearchTerm: (state, { payload }: PayloadAction<string>) => {
      state.searchTerm = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(foodList.resetSearch, (state) => ({ ...state, ...blank }))
      .addCase(setSelectedLanguage, (state) => {
        state.searchTerm = ''
      })
      .addMatcher(
        ({ type }) => type.startsWith('search/'),
        (state, action) => {
          // Goes by the prefix alone, so this slice's own setters pass through here too, after
          // their case has run.
          state.list = foodList.reducer(state.list, action)
        },
      )
  },
})

export const searchReducer = searchSlice.reducer
export const { setSelectedTabForFoodId, setShowSuggestions, setSearchTerm } = searchSlice.actions
