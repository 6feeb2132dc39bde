import { useMemo } from 'react'
import { forBaby } from '@/common/babies'
import { useReactions } from '@/common/reactions/answer'
import { partBeforeSending } from '@/common/reactions/beforeSending'
import { tellLeftOut } from '@/common/reactions/LeftOut'
import {
  type ShoppingList,
  type ShoppingListAddBody,
  useAddMealsFoodsToShoppingListMutation,
  useLazyGetShoppingListQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { partChoice } from '@/model/allergens'
import { type ShoppingListSelectedItem, textOfUnit } from '@/model/shopping'
import { CustomToast, useSave } from '@/ui'

type Items = readonly ShoppingListSelectedItem[]

/** The list before the first try of what isn't known to have arrived: what has come since tells whether it did. */
const listsBefore = new Map<string, ShoppingList>()

function toBody(items: Items, skillID: string): ShoppingListAddBody {
  const amountOf = ({ quantity = '1', unit = textOfUnit('unit') }: ShoppingListSelectedItem) => ({ quantity, unit })
  const foods = items.filter(({ type }) => type === 'food')
  return {
    recipes: items.filter(({ type }) => type === 'recipe').map(({ id }) => ({ recipeID: id, skillID })),
    foods: foods
      .filter(({ isCustom }) => !isCustom)
      .map((food) => ({ id: food.id, foodID: food.id, skillID, ...amountOf(food) })),
    customItems: foods
      .filter(({ isCustom }) => isCustom)
      .map((item) => ({ id: item.id, title: item.title, skillID, ...amountOf(item) })),
  }
}

interface Adding {
  refusal: string
  items: Items
  skillId?: string
  /** Leads back to the choice. */
  comeBack: () => void
  messageOf: (newLines: number, added: Items) => string
  /** Shows the message to a parent who has stayed. Whoever has left is told wherever they are. */
  onAdded: (message: string) => void
}

/**
 * Puts things on the active baby's list, without what has got a mark since it was picked. `add` answers what of them is
 * stored, and nothing when that failed.
 */
export function useAddToShoppingList({ refusal, items, skillId = '', comeBack, messageOf, onAdded }: Adding) {
  const babyId = useAppSelector(selectActiveBabyId)
  const reactions = useReactions()
  const now = useMemo(() => partChoice(items, reactions), [items, reactions])
  const [askForList] = useLazyGetShoppingListQuery()
  const [send] = useAddMealsFoodsToShoppingListMutation()
  const { isSaving, failure, save, isInSight } = useSave(refusal, {
    name: `to shop for ${babyId}: ${items.map(({ id }) => id)}`,
    comeBack: forBaby(babyId, comeBack),
  })

  /** Answers how many lines are new. */
  const put = async (body: ShoppingListAddBody): Promise<number | undefined> => {
    const name = JSON.stringify([babyId, body])
    try {
      const before = listsBefore.get(name) ?? (await askForList({ babyId }, true).unwrap())
      listsBefore.set(name, before)
      const { shoppingListLinesAdded } = await send({ babyId, body, before }).unwrap()
      listsBefore.delete(name)
      return shoppingListLinesAdded ?? body.recipes.length + body.foods.length + body.customItems.length
    } catch {
      return undefined
    }
  }

  const add = async (): Promise<Items | undefined> => {
    let { left, leftOut } = now
    let newLines: number | undefined = 0
    const isStored = await save(async () => {
      ;({ left, leftOut } = await partBeforeSending(babyId, items))
      newLines = left.length > 0 ? await put(toBody(left, skillId)) : 0
      return newLines !== undefined
    })
    if (!isStored) return undefined
    tellLeftOut(leftOut)
    if (left.length === 0) return left
    const message = messageOf(newLines, left)
    if (isInSight()) onAdded(message)
    else CustomToast.show({ message })
    return left
  }
  return { ...now, isSaving, failure, add, isInSight }
}
