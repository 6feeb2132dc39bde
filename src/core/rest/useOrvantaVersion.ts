import { useAppSelector } from '@/core/store/hooks'
import { selectActiveBabyId } from '@/core/store/selectors'
import { useGetFlagsQuery } from './stagesApi'

/** The experience the server has put the active baby on; undefined until its flags have arrived. */
export function useOrvantaVersion(): 'v3' | 'v2' | undefined {
  return useGetFlagsQuery(useAppSelector(selectActiveBabyId)).currentData?.orvantaVersion
}
