import { useCallback, useMemo } from 'react'
import { useAllergyMarks } from '@/common/babies'
import { dataOf, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useRecipeFavourites } from './useRecipeFavourites'

type Meal = { id: string; allergens?: readonly string[] | null }

/** What the active baby has to do with each meal of a list, read once for all its cards. */
export function useMealMarks() {
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const tried = useMemo(() => new Set(progress?.triedRecipeIds), [progress])
  const favourites = dataOf(useRecipeFavourites())
  const { isAllergicMeal } = useAllergyMarks()
  const marksOf = useCallback(
    ({ id, allergens }: Meal) => ({
      isTried: tried.has(id),
      isFavourite: favourites?.has(id) ?? false,
      isBabyAllergic: isAllergicMeal({ allergens }),
    }),
    [tried, favourites, isAllergicMeal],
  )
  return { marksOf }
}
