import { useMemo } from 'react'
import { useReactions } from '@/common/reactions/answer'
import { useAppSelector } from '@/core/store'
import { mealHolds } from '@/model/allergens'
import { selectMeals } from './slice'

/**
 * The meals that were made of the chosen foods. The service goes on proposing what the baby has eaten, also after a
 * reaction, and the other parent may log one while the meals are being confirmed.
 */
export function useMadeMeals() {
  const meals = useAppSelector(selectMeals)
  const { avoided, certainty } = useReactions()
  return {
    meals: useMemo(() => meals.filter((meal) => !mealHolds(meal, avoided)), [meals, avoided]),
    certainty,
  }
}
