/*
 * Keeps the id of the baby in focus, where null means none is chosen; the id is stored as given,
 * without a check that such a baby exists.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type BabiesState = { activeBabyId: string | null }

const initialState: BabiesState = { activeBabyId: null }

const babiesSlice = createSlice({
  name: 'babies',
  initialState,
  reducers: {
    setActiveBabyId: (state, { payload }: PayloadAction<string | null>) => {
      state.activeBabyId = payload
    },
    resetBabies: () => initialState,
  },
})

export const babiesReducer = babiesSlice.reducer
export const { setActiveBabyId, resetBabies } = babiesSlice.actions
