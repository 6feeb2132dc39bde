/*
 * Thunks that fill the persisted settings from the content services and carry out a change of
 * language. The two fetching ones store their answer through the slice's actions and reject with a
 * short text on failure, which leaves the stored value as it was. Changing the language sets it
 * first and then starts the new requests.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { isLoggedInSelector } from '@/account/session'
import {
  apiGetHighRiskFoodsIds,
  handleFetchExploreMealsFilters,
  handleFetchFilters,
  handleFetchFiltersExploreFoods,
  handleSearch,
  setSearchTerm,
  setShowSuggestions,
} from '@/content/state'
import { apiSlice, searchApi } from '@/core/rest'
import type { Language } from '@/i18n'
import { settings } from '@/platform'
import type { AppDispatch, RootState } from '../create'
import { setIsBusy } from '../uiSlice'
import { setFoodOfTheDay, setHighRiskFoodsIds, setSelectedLanguage } from './slice'

const createAction = createAsyncThunk.withTypes<{ dispatch: AppDispatch; state: RootState; rejectValue: string }>()

export const getFoodOfTheDay = createAction<void, void>(
  'persistedSettings/getFoodOfTheDay',
  async (_, { dispatch, rejectWithValue }) => {
    // Without a subscription the cache entry isn't held on behalf of this thunk, so there is
    // nothing to release afterwards.
    const request = dispatch(searchApi.endpoints.getFoodOfTheDay.initiate(undefined, { subscribe: false }))
    try {
      const food = await request.unwrap()
      // An empty answer keeps the food stored earlier.
      if (food) dispatch(setFoodOfTheDay(food))
    } catch {
      return rejectWithValue('Something went wrong in getFoodOfTheDay')
    }
  },
)

export const getHighRiskFoodsIds = createAction<void, void>(
  'persistedSettings/getHighRiskFoodsIds',
  async (_, { dispatch, rejectWithValue }) => {
    // Any environment other than 'master' uses the second group.
    const isMaster = settings.CONTENTFUL_ENVIRONMENT === 'master'
    try {
      const ids = await apiGetHighRiskFoodsIds(
        isMaster ? settings.HIGH_RISK_GROUP_MASTER : settings.HIGH_RISK_GROUP_OTHER,
      )
      dispatch(setHighRiskFoodsIds(ids))
    } catch {
      return rejectWithValue('Something went wrong in getHighRiskFoodsIds')
    }
  },
)

/** Everything that was fetched in the old language is asked for again; nothing here waits for the answers. */
export const handleSelectLanguage = createAction<void, Language>(
  'persistedSettings/selectLanguage',
  async (language, { dispatch, getState, rejectWithValue }) => {
    // Read before the dispatches below can change the state.
    const wasSignedIn = isLoggedInSelector(getState())
    dispatch(setIsBusy(true))
    try {
      // Comes first because the store's subscriber switches i18n.locale within this dispatch, so
      // the requests below start with the new locale in place.
      dispatch(setSelectedLanguage(language))
      dispatch(setShowSuggestions(false))
      dispatch(handleFetchFilters({}))
      dispatch(handleFetchFiltersExploreFoods({}))
      dispatch(handleFetchExploreMealsFilters({}))
      dispatch(handleSearch({ term: '', isRefresh: true }))
      dispatch(setSearchTerm(''))
      // Drops every answer cached in apiSlice, but only for a parent who was signed in.
      if (wasSignedIn) dispatch(apiSlice.util.resetApiState())
      dispatch(getFoodOfTheDay())
    } catch {
      return rejectWithValue('Something went wrong')
    } finally {
      // Runs after a rejection too, so the busy flag can't stay on.
      dispatch(setIsBusy(false))
    }
  },
)
