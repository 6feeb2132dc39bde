import { createSlice } from '@reduxjs/toolkit'

/** Which tabs of the meals screen are open and whether they show. */
const mealsTab = createSlice({
  name: 'mealsTab',
  initialState: {
    activeTab: 'ideas',
    myMealsActiveTab: 'favorites',
    areTabsVisible: true,
    isNavigatingToRecipeDetail: false,
    shouldClearSearch: false,
    lastTabHadAnimation: false,
  },
  reducers: {},
}).reducer

export const reducers = { mealsTab }
