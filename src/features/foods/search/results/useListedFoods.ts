import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { foodSearch, useSearchList } from '@/content'
import { useGetLogsForBabyQuery, useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { withCustomFoods } from './customFoods'

/** The found foods and what is known of the baby about them. */
export function useListedFoods() {
  const babyId = useAppSelector(selectActiveBabyId)
  const list = useSearchList(foodSearch)
  const skip = !babyId
  const { currentData: logs } = useGetLogsForBabyQuery(babyId, { skip })
  const { currentData: progress } = useGetProgressQuery({ babyId }, { skip })

  const foods = useMemo(() => {
    if (list.state !== 'known') return []
    const { data, search } = list
    return search.filters.tried === 'true' ? withCustomFoods(data.results, logs?.foods) : data.results
  }, [list, logs])
  const triedIds = useMemo(() => new Set(progress?.triedFoodIds), [progress])
  return { list, foods, triedIds, allergies: useBabyAllergies() }
}

export type FoodsOnShow = ReturnType<typeof useListedFoods>['list']
