import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { toggled } from '@/model/toggled'

const shoppingListCheckedSlice = createSlice({
  name: 'shoppingListChecked',
  initialState: { checkedItems: [] as string[] },
  reducers: {
    toggleCheckedItem: (state, { payload }: PayloadAction<string>) => {
      state.checkedItems = toggled(state.checkedItems, payload)
    },
  },
})

/** The shop isn't over when the parent signs out. */
export const lastingReducers = { shoppingListChecked: shoppingListCheckedSlice.reducer }
export const { toggleCheckedItem } = shoppingListCheckedSlice.actions
