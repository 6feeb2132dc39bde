import { useMemo } from 'react'
import { useMealCards } from '@/common/recipes'
import { type CardsOfIds, useFoodCards } from '@/content'
import { translate } from '@/i18n'
import { ownFood, type PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import type { FoodCard, RecipeCard } from '@/model/records'

type Logged = Pick<FoodLog, 'foodId' | 'customTitle'>

/** A logged food as screens show it; nothing as long as it isn't loaded. A withdrawn one keeps a card without a picture. */
export type FoodOf = (log: Logged) => (PickedFood & Partial<Pick<FoodCard, 'categories'>>) | undefined

/** Stands for a food that has no card. */
export const nameless = (id: string): PickedFood => ({ id, title: translate('tastara.tracker.food') })

const foodOf =
  ({ cardOf, areAnswered }: CardsOfIds<FoodCard>): FoodOf =>
  ({ foodId, customTitle }) => {
    if (customTitle !== undefined) return ownFood(customTitle)
    return cardOf(foodId) ?? (areAnswered ? nameless(foodId) : undefined)
  }

/** The logs have to stay the same list. */
export function useFoodsOf(logs: readonly Logged[]): FoodOf {
  const ids = useMemo(
    () => logs.flatMap(({ foodId, customTitle }) => (customTitle === undefined ? foodId : [])),
    [logs],
  )
  const cards = useFoodCards(ids)
  return useMemo(() => foodOf(cards), [cards])
}

export type MealOf = (
  recipeId: string,
) => (Pick<RecipeCard, 'id' | 'title'> & Partial<Pick<RecipeCard, 'image' | 'allergens'>>) | undefined

export function useMealsOf(recipeIds: readonly string[]): MealOf {
  const { cardOf, areAnswered } = useMealCards(recipeIds)
  return useMemo(
    () => (id) => cardOf(id) ?? (areAnswered ? { id, title: translate('tastara.tracker.meal') } : undefined),
    [cardOf, areAnswered],
  )
}
