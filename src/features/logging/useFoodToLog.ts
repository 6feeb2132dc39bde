import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { useFoodCards } from '@/content'
import { dataOf } from '@/core/rest'
import { isMarkedAllergic } from '@/model/allergens'
import { isOwnFood, type OpenedFood, openedFood, ownFood, type PickedFood } from '@/model/foods'

export type FoodToLog = PickedFood & { isAllergic: boolean }

const NONE: string[] = []

/** The food as its opener knows it; what that left out comes from the searches. */
export function useFoodToLog(params: OpenedFood): FoodToLog {
  const opened = openedFood(params)
  const { id } = opened
  const isOwn = isOwnFood(opened)
  const { cardOf, areAnswered } = useFoodCards(useMemo(() => (isOwn ? NONE : [id]), [id, isOwn]))
  const reactsTo = dataOf(useBabyAllergies())
  if (isOwn) return { ...ownFood(opened.title ?? ''), isAllergic: false }
  const card = cardOf(id)
  const food = {
    ...opened,
    title: opened.title || card?.title || '',
    image: opened.image ?? card?.image,
    categories: opened.categories ?? card?.categories,
    attributes: opened.attributes ?? card?.attributes,
  }
  return { ...food, isAllergic: Boolean(food.attributes || areAnswered) && isMarkedAllergic(food, reactsTo) }
}
