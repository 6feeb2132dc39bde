import { useCallback, useMemo } from 'react'
import { useReactionMarks } from '@/common/babies'
import { dataOf, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { MealToJudge } from '@/model/allergens'
import { useRecipeFavourites } from './useRecipeFavourites'

type Meal = MealToJudge & { id: string }

/** What the active baby has to do with each meal of a list, read once for all its cards. */
export function useMealMarks() {
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const tried = useMemo(() => new Set(progress?.triedRecipeIds), [progress])
  const favourites = dataOf(useRecipeFavourites())
  const { markOfMeal } = useReactionMarks()
  const marksOf = useCallback(
    (meal: Meal) => ({
      isTried: tried.has(meal.id),
      isFavourite: favourites?.has(meal.id) ?? false,
      reaction: markOfMeal(meal),
    }),
    [tried, favourites, markOfMeal],
  )
  return { marksOf }
}
