import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { toggled } from '@/core/toggled'

const shoppingListCheckedSlice = createSlice({
  name: 'shoppingListChecked',
  initialState: { checkedItems: [] as string[] },
  reducers: {
    toggleCheckedItem: (state, { payload }: PayloadAction<string>) => {
      state.checkedItems = toggled(state.checkedItems, payload)
    },
  },
})

export const shoppingListCheckedReducer = shoppingListCheckedSlice.reducer
export const { toggleCheckedItem } = shoppingListCheckedSlice.actions
