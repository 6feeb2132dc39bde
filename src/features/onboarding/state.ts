import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const onboardingV3Slice = createSlice({
  name: 'onboardingV3',
  initialState: { doctorOrder: null as string[] | null },
  reducers: {
    setDoctorOrder: (state, { payload }: PayloadAction<string[] | null>) => {
      state.doctorOrder = payload
    },
  },
})

const readinessQuizSlice = createSlice({ name: 'readinessQuiz', initialState: {}, reducers: { reset: () => ({}) } })

export const onboardingV3Reducer = onboardingV3Slice.reducer
export const { setDoctorOrder } = onboardingV3Slice.actions
export const readinessQuizReducer = readinessQuizSlice.reducer
export const { reset: resetReadinessQuiz } = readinessQuizSlice.actions
