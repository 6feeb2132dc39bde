import { useMemo } from 'react'
import { useFoodCards } from '@/content'
import { isOwnFood, type OpenedFood, openedFood, ownFood, type PickedFood } from '@/model/foods'

const NONE: string[] = []

/** The food as its opener knows it; what that left out comes from the searches. */
export function useFoodToLog(params: OpenedFood): PickedFood {
  const opened = openedFood(params)
  const { id } = opened
  const isOwn = isOwnFood(opened)
  const { cardOf, areAnswered } = useFoodCards(useMemo(() => (isOwn ? NONE : [id]), [id, isOwn]))
  if (isOwn) return ownFood(opened.title ?? '')
  const card = cardOf(id)
  return {
    ...opened,
    title: opened.title || card?.title || '',
    image: opened.image ?? card?.image,
    categories: opened.categories ?? card?.categories,
    // Of a food that was withdrawn nothing will be known any more, which is something else than not yet.
    attributes: opened.attributes ?? card?.attributes ?? (areAnswered ? {} : undefined),
  }
}
