/*
 * Keeps the order of doctors for the running questionnaire in the store; null stands for none
 * chosen, which the flow reads as the usual order.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import type { DoctorOrder } from '@/model/babies'

const onboardingV3Slice = createSlice({
  name: 'onboardingV3',
  /** Of the running questionnaire. */
  initialState: { doctorOrder: null as DoctorOrder | null },
  reducers: {
    setDoctorOrder: (state, { payload }: PayloadAction<DoctorOrder | null>) => {
      // Null passes through; an order is copied, so the state has its own array.
      state.doctorOrder = payload && [...payload]
    },
  },
})

export const onboardingV3Reducer = onboardingV3Slice.reducer
export const { setDoctorOrder } = onboardingV3Slice.actions
export const selectDoctorOrder = (state: RootState) => state.onboardingV3.doctorOrder
