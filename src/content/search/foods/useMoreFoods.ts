import { type Known, known } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import type { FoodCard } from '@/model/records'
import { cachedSearchApi } from '../cache'
import { searchLanguage } from '../language'

/** Foods of one type, named in the language in force. */
export function useMoreFoods(foodType: string | undefined): Known<FoodCard[]> {
  const locale = useAppSelector(searchLanguage)
  const type = foodType ?? ''
  return known(cachedSearchApi.endpoints.moreFoods.useQuery({ foodType: type, locale }, { skip: !type }))
}
