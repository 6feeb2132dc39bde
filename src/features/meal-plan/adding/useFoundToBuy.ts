import { useCallback } from 'react'
import { findFoodsAndMeals } from '@/content'
import { type Known, useAnswer } from '@/core/rest'
import { useLanguage } from '@/i18n'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { useDebounce } from '@/ui'

const NOTHING: ShoppingListSelectedItem[] = []

/** Foods, then meals, found by what is typed, once the parent rests. */
export function useFoundToBuy(text: string): Known<ShoppingListSelectedItem[]> {
  const language = useLanguage()
  const rested = useDebounce(text, 500)
  const find = useCallback(async (): Promise<ShoppingListSelectedItem[]> => {
    if (!rested.trim()) return NOTHING
    const { foods, meals } = await findFoodsAndMeals(rested, language)
    return [
      ...foods.map(({ id, title, image, categories, attributes }) => {
        return { id, title, type: 'food' as const, image, categories, attributes }
      }),
      ...meals.map(({ id, title, image, allergens }) => ({ id, title, type: 'recipe' as const, image, allergens })),
    ]
  }, [rested, language])
  const found = useAnswer(find)
  return rested === text ? found : { state: 'loading' }
}
