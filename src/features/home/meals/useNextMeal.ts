import { useEffect, useRef } from 'react'
import { store } from '@/core/store'
import type { CardStackHandle } from '@/ui'
import { isCookedHere } from '../state'
import { type HomeRecipeItem, keyOfMeal } from './homeMeals'

/** Returns to the first card when this parent has finished a meal. What the other one cooks leaves the stack as it is. */
export function useNextMeal(babyId: string, recipes: readonly HomeRecipeItem[]) {
  const stack = useRef<CardStackHandle>(null)
  const before = useRef(recipes)
  useEffect(() => {
    const open = new Set(before.current.filter(({ status }) => status === 'not_completed').map(keyOfMeal))
    before.current = recipes
    const finished = recipes.filter((meal) => meal.status === 'completed' && open.has(keyOfMeal(meal)))
    const { cookedHere } = store.getState()
    if (finished.some(({ sys }) => isCookedHere(cookedHere, babyId, sys.id))) stack.current?.resetToFirst()
  }, [babyId, recipes])
  return stack
}
