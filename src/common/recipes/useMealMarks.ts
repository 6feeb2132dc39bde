import { useCallback, useMemo } from 'react'
import { useReactionMarks } from '@/common/babies'
import { dataOf, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { MealToJudge } from '@/model/allergens'
import { useMealContents } from './useMealContents'
import { useRecipeFavourites } from './useRecipeFavourites'

type Meal = MealToJudge & { id: string }

const NONE: readonly Meal[] = []

/**
 * What the active baby has to do with each meal of a list, read once for all its cards. Of `meals` that don't say what is
 * in them the cards are asked, as by `useMealContents`: `MealsNotKnown` belongs above them.
 */
export function useMealMarks(meals = NONE) {
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const tried = useMemo(() => new Set(progress?.triedRecipeIds), [progress])
  const favourites = dataOf(useRecipeFavourites())
  const { markOfMeal } = useReactionMarks()
  const { fill, contents } = useMealContents(meals)
  const marksOf = useCallback(
    (meal: Meal) => ({
      isTried: tried.has(meal.id),
      isFavourite: favourites?.has(meal.id) ?? false,
      reaction: markOfMeal(fill(meal)),
    }),
    [tried, favourites, markOfMeal, fill],
  )
  return { marksOf, contents }
}
