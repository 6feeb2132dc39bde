import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { foodSearch } from '@/content'
import { useGetLogsForBabyQuery, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { withCustomFoods } from './customFoods'

/** The found foods and what is known of the baby about them. */
export function useListedFoods() {
  const babyId = useAppSelector(selectActiveBabyId)
  const found = useAppSelector(foodSearch.selectFoundFoods)
  const isTriedOnly = useAppSelector(({ search }) => search.activeFilters.tried === 'true')
  const skip = !babyId
  const { currentData: logs } = useGetLogsForBabyQuery(babyId, { skip })
  const { currentData: progress } = useGetProgressQuery({ babyId }, { skip })

  const foods = useMemo(() => (isTriedOnly ? withCustomFoods(found, logs?.foods) : found), [found, isTriedOnly, logs])
  const triedIds = useMemo(() => new Set(progress?.triedFoodIds), [progress])
  return { foods, triedIds, allergies: useBabyAllergies() }
}
