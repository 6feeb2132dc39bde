import { useMemo } from 'react'
import { foodSearch, useSearchList } from '@/content'
import { answerOnly, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { withCustomFoods } from './customFoods'

/** The found foods, those among them that the parent typed in, and what the baby reacts to. */
export function useListedFoods() {
  const babyId = useAppSelector(selectActiveBabyId)
  const list = useSearchList(foodSearch)
  const { currentData: logs } = useGetLogsForBabyQuery(babyId, { ...answerOnly(), skip: !babyId })

  const foods = useMemo(() => {
    if (list.state !== 'known') return []
    const { data, search } = list
    return search.filters.tried === 'true' ? withCustomFoods(data.results, logs?.foods) : data.results
  }, [list, logs])
  return { list, foods }
}

export type ListedFoods = ReturnType<typeof useListedFoods>
