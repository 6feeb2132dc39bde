/*
 * Fetches the food of the day and the ids of high-risk foods and hands them to the settings in the
 * store. When a request fails, the thunk rejects with a text and dispatches no new value, so what
 * was stored before stays.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { searchApi } from '@/core/rest'
import { type AppDispatch, type RootState, setFoodOfTheDay, setHighRiskFoodsIds } from '@/core/store'
import { settings } from '@/platform'
import { apiGetHighRiskFoodsIds } from './reading/highRiskFoods'

const createAction = createAsyncThunk.withTypes<{ dispatch: AppDispatch; state: RootState; rejectValue: string }>()

export const getFoodOfTheDay = createAction<void, void>(
  'persistedSettings/getFoodOfTheDay',
  async (_, { dispatch, rejectWithValue }) => {
    // Without a subscription nobody has to release the cached answer afterwards.
    const request = dispatch(searchApi.endpoints.getFoodOfTheDay.initiate(undefined, { subscribe: false }))
    try {
      const food = await request.unwrap()
      // An empty answer keeps the earlier food.
      if (food) dispatch(setFoodOfTheDay(food))
    } catch {
      return rejectWithValue('Something went wrong in getFoodOfTheDay')
    }
  },
)

export const getHighRiskFoodsIds = createAction<void, void>(
  'persistedSettings/getHighRiskFoodsIds',
  async (_, { dispatch, rejectWithValue }) => {
    const isMaster = settings.CONTENTFUL_ENVIRONMENT === 'master'
    try {
      const ids = await apiGetHighRiskFoodsIds(
        isMaster ? settings.HIGH_RISK_GROUP_MASTER : settings.HIGH_RISK_GROUP_OTHER,
      )
      // An empty list is stored too, since it also counts as an answer.
      dispatch(setHighRiskFoodsIds(ids))
    } catch {
      return rejectWithValue('Something went wrong in getHighRiskFoodsIds')
    }
  },
)
