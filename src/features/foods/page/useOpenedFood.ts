import { useState } from 'react'
import { isOwnFoodWaiting } from '@/common/logging/outbox'
import { customFoodTitles, type Known, known, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type OpenedFood, OTHER_FOOD_ID_CONTENTFUL, ownFood, titleInAddress } from '@/model/foods'

/**
 * What a page was opened with. A title that comes from an address alone would speak for the app, so it counts only if the
 * baby has eaten a food that the parent called so. Any other stands for whatever parents type in.
 */
export function useOpenedFood(params: OpenedFood): Known<OpenedFood> {
  const title = titleInAddress(params)
  const babyId = useAppSelector(selectActiveBabyId)
  const isWaiting = useAppSelector((state) => title !== undefined && isOwnFoodWaiting(state, babyId, title))
  const answer = useGetLogsForBabyQuery(babyId, { skip: title === undefined })
  const logs = known(answer)
  // The page stays when the last log of the food is deleted on it.
  const [eaten, setEaten] = useState<string>()
  if (title === undefined) return { state: 'known', data: params }
  const isLogged = logs.state === 'known' && customFoodTitles(logs.data.foods).includes(title)
  if (eaten !== title && (isWaiting || isLogged)) setEaten(title)
  if (eaten === title) return { state: 'known', data: ownFood(title) }
  if (logs.state !== 'known') return logs
  if (logs.data.isSilent) return { state: 'failed', retry: answer.refetch }
  return { state: 'known', data: { id: OTHER_FOOD_ID_CONTENTFUL } }
}
