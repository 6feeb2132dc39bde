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

export const reducers = { onboardingV3: onboardingV3Slice.reducer, readinessQuiz: readinessQuizSlice.reducer }
export const { setDoctorOrder } = onboardingV3Slice.actions
export const { reset: resetReadinessQuiz } = readinessQuizSlice.actions
