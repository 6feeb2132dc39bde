import { useCallback } from 'react'
import {
  type ShoppingList,
  type ShoppingListAddBody,
  useAddMealsFoodsToShoppingListMutation,
  useLazyGetShoppingListQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'

/** The list before the first try of what isn't known to have arrived: what has come since tells whether it did. */
const listsBefore = new Map<string, ShoppingList>()

/** Puts things on the active baby's list. Resolves to the number of new lines, or to nothing when that failed. */
export function useAddToShoppingList() {
  const babyId = useAppSelector(selectActiveBabyId)
  const [askForList] = useLazyGetShoppingListQuery()
  const [add] = useAddMealsFoodsToShoppingListMutation()

  return useCallback(
    async (things: Partial<ShoppingListAddBody>): Promise<number | undefined> => {
      const body = { recipes: [], foods: [], customItems: [], ...things }
      const name = JSON.stringify([babyId, body])
      try {
        const before = listsBefore.get(name) ?? (await askForList({ babyId }, true).unwrap())
        listsBefore.set(name, before)
        const { shoppingListLinesAdded } = await add({ babyId, body, before }).unwrap()
        listsBefore.delete(name)
        return shoppingListLinesAdded ?? body.recipes.length + body.foods.length + body.customItems.length
      } catch {
        return undefined
      }
    },
    [babyId, askForList, add],
  )
}
