import { useAppSelector } from '@/core/store/hooks'
import { selectActiveBabyId } from '@/core/store/selectors'
import { useGetFlagsQuery } from './stagesApi'

/** The experience the server has put the active baby on: undefined until its flags have arrived, the older one where they can't be had. */
export function useOrvantaVersion(): 'v3' | 'v2' | undefined {
  const { currentData: flags, isError } = useGetFlagsQuery(useAppSelector(selectActiveBabyId))
  return flags?.orvantaVersion ?? (isError ? 'v2' : undefined)
}
