import { createSlice } from '@reduxjs/toolkit'
import { settersOf } from '@/content/state'

export type MealsInternalTab = 'ideas' | 'all' | 'favorites' | 'lists'

const initialState = {
  activeTab: 'ideas' as MealsInternalTab,
  /** Asks the header to empty its field. */
  shouldClearSearch: false,
}

const set = settersOf<typeof initialState>()

/** Which part of the meals tab shows. */
const mealsTab = createSlice({
  name: 'mealsTab',
  initialState,
  reducers: { setActiveTab: set('activeTab'), setShouldClearSearch: set('shouldClearSearch') },
})

export const { setActiveTab, setShouldClearSearch } = mealsTab.actions

export const reducers = { mealsTab: mealsTab.reducer }
