import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type UiState = { isOffline: boolean; isBusy: boolean; headerTrayVisible: boolean }

const initialState: UiState = { isOffline: false, isBusy: false, headerTrayVisible: false }

const uiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    setIsBusy: (state, { payload }: PayloadAction<boolean>) => {
      state.isBusy = payload
    },
    setOffline: (state, { payload }: PayloadAction<boolean>) => {
      state.isOffline = payload
    },
    setHeaderTrayVisible: (state, { payload }: PayloadAction<boolean>) => {
      state.headerTrayVisible = Boolean(payload)
    },
  },
})

export const uiReducer = uiSlice.reducer
export const { setIsBusy, setOffline, setHeaderTrayVisible } = uiSlice.actions
