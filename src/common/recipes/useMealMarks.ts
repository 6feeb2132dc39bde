import { useCallback, useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { dataOf, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { calculateIsBabyAllergic } from '@/model/allergens'
import { useRecipeFavourites } from './useRecipeFavourites'

type Meal = { id: string; allergens?: readonly string[] | null }

/** What the active baby has to do with each meal of a list, read once for all its cards. */
export function useMealMarks() {
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const tried = useMemo(() => new Set(progress?.triedRecipeIds), [progress])
  const favourites = dataOf(useRecipeFavourites())
  const allergies = useBabyAllergies()
  const reactsTo = dataOf(allergies)
  const marksOf = useCallback(
    ({ id, allergens }: Meal) => ({
      isTried: tried.has(id),
      isFavourite: favourites?.has(id) ?? false,
      isBabyAllergic: calculateIsBabyAllergic(allergens ?? [], reactsTo),
    }),
    [tried, favourites, reactsTo],
  )
  return { marksOf, allergies }
}
