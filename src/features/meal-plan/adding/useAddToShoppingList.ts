import { forBaby } from '@/common/babies'
import {
  type ShoppingList,
  type ShoppingListAddBody,
  useAddMealsFoodsToShoppingListMutation,
  useLazyGetShoppingListQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { CustomToast, useSave } from '@/ui'

/** The list before the first try of what isn't known to have arrived: what has come since tells whether it did. */
const listsBefore = new Map<string, ShoppingList>()

interface Adding {
  refusal: string
  /** The ids of what is added. */
  chosen: readonly string[]
  /** Leads back to the choice. */
  comeBack: () => void
  messageOf: (newLines: number) => string
  /** Shows the message to a parent who has stayed. Whoever has left is told wherever they are. */
  onAdded: (message: string) => void
}

/** Puts things on the active baby's list. `add` answers whether they are stored. */
export function useAddToShoppingList({ refusal, chosen, comeBack, messageOf, onAdded }: Adding) {
  const babyId = useAppSelector(selectActiveBabyId)
  const [askForList] = useLazyGetShoppingListQuery()
  const [send] = useAddMealsFoodsToShoppingListMutation()
  const { isSaving, failure, save, isInSight } = useSave(refusal, {
    name: `to shop for ${babyId}: ${chosen}`,
    comeBack: forBaby(babyId, comeBack),
  })

  const add = async (things: Partial<ShoppingListAddBody>): Promise<boolean> => {
    const body = { recipes: [], foods: [], customItems: [], ...things }
    const name = JSON.stringify([babyId, body])
    let newLines = body.recipes.length + body.foods.length + body.customItems.length
    const isStored = await save(async () => {
      try {
        const before = listsBefore.get(name) ?? (await askForList({ babyId }, true).unwrap())
        listsBefore.set(name, before)
        const { shoppingListLinesAdded } = await send({ babyId, body, before }).unwrap()
        listsBefore.delete(name)
        newLines = shoppingListLinesAdded ?? newLines
        return true
      } catch {
        return false
      }
    })
    if (!isStored) return false
    const message = messageOf(newLines)
    if (isInSight()) onAdded(message)
    else CustomToast.show({ message })
    return true
  }
  return { isSaving, failure, add, isInSight }
}
