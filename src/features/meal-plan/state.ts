import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { toggled } from '@/model/toggled'

/** The ids of the lines that are ticked, in the order of ticking: one list for all babies, known only to the device. */
type Ticks = { checkedItems: string[] }

const shoppingListCheckedSlice = createSlice({
  name: 'shoppingListChecked',
  initialState: { checkedItems: [] } as Ticks,
  reducers: {
    toggleItemChecked: (state, { payload }: PayloadAction<string>) => {
      state.checkedItems = toggled(state.checkedItems, payload)
    },
    setItemChecked: (state, { payload }: PayloadAction<{ itemId: string; checked: boolean }>) => {
      const { itemId, checked } = payload
      if (state.checkedItems.includes(itemId) !== checked) state.checkedItems = toggled(state.checkedItems, itemId)
    },
    clearCheckedItems: (state) => {
      state.checkedItems = []
    },
    removeCheckedItem: (state, { payload }: PayloadAction<string>) => {
      state.checkedItems = state.checkedItems.filter((id) => id !== payload)
    },
  },
})

export const shoppingListCheckedReducer = shoppingListCheckedSlice.reducer
export const { toggleItemChecked, setItemChecked, clearCheckedItems, removeCheckedItem } =
  shoppingListCheckedSlice.actions

/** The shop isn't over when the parent signs out. */
export const lastingReducers = { shoppingListChecked: shoppingListCheckedReducer }

type TicksState = { shoppingListChecked: Ticks }

export const selectCheckedItems = ({ shoppingListChecked }: TicksState) => shoppingListChecked.checkedItems
export const selectIsItemChecked = (id: string) => (state: TicksState) => selectCheckedItems(state).includes(id)
