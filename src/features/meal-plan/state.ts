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

export const reducers = { shoppingListChecked: shoppingListCheckedSlice.reducer }
export const { toggleCheckedItem } = shoppingListCheckedSlice.actions
