import { useMemo } from 'react'
import { useFoodCards } from '@/content'
import { isOwnFood, type OpenedFood, ownFood, type PickedFood } from '@/model/foods'

const NONE: string[] = []

/** The food as its opener knows it; what that left out comes from the searches. */
export function useFoodToLog(opened: OpenedFood): PickedFood {
  const { id, isCustom } = opened
  const { cardOf, areAnswered } = useFoodCards(useMemo(() => (isCustom ? NONE : [id]), [id, isCustom]))
  if (isCustom) return ownFood(opened.title ?? '')
  const card = cardOf(id)
  const title = opened.title || card?.title || ''
  if (isOwnFood(opened)) return { id, title }
  return {
    ...opened,
    title,
    image: opened.image ?? card?.image,
    categories: opened.categories ?? card?.categories,
    // Of a food that was withdrawn nothing will be known any more, which is something else than not yet.
    attributes: opened.attributes ?? card?.attributes ?? (areAnswered ? {} : undefined),
  }
}
