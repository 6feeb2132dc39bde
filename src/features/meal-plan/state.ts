import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const shoppingListCheckedSlice = createSlice({
  name: 'shoppingListChecked',
  initialState: { checkedItems: [] as string[] },
  reducers: {
    toggleCheckedItem: (state, { payload }: PayloadAction<string>) => {
      state.checkedItems = state.checkedItems.includes(payload)
        ? state.checkedItems.filter((id) => id !== payload)
        : [...state.checkedItems, payload]
    },
  },
})

export const shoppingListCheckedReducer = shoppingListCheckedSlice.reducer
export const { toggleCheckedItem } = shoppingListCheckedSlice.actions
