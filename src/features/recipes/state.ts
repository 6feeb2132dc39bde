import { createSlice } from '@reduxjs/toolkit'
import { settersOf } from '@/content/state'

export type MealsInternalTab = 'ideas' | 'all' | 'favorites' | 'lists'

const initialState = {
  activeTab: 'ideas' as MealsInternalTab,
  /** Of the older experience. */
  myMealsActiveTab: 'favorites',
  /** False while the parent reads on down a list: the header gives way. */
  areTabsVisible: true,
  /** Raised by a card just before its recipe opens, from which the parent comes back. */
  isNavigatingToRecipeDetail: false,
  /** Asks the header to empty its field. */
  shouldClearSearch: false,
  /** Whether the list used last moved the header. */
  lastTabHadAnimation: true,
}

const set = settersOf<typeof initialState>()

/** What the meals tab shows. */
const mealsTab = createSlice({
  name: 'mealsTab',
  initialState,
  reducers: {
    setActiveTab: set('activeTab'),
    setTabsVisibility: set('areTabsVisible'),
    setIsNavigatingToRecipeDetail: set('isNavigatingToRecipeDetail'),
    setShouldClearSearch: set('shouldClearSearch'),
    setLastTabHadAnimation: set('lastTabHadAnimation'),
  },
})

export const {
  setActiveTab,
  setTabsVisibility,
  setIsNavigatingToRecipeDetail,
  setShouldClearSearch,
  setLastTabHadAnimation,
} = mealsTab.actions

export const reducers = { mealsTab: mealsTab.reducer }
