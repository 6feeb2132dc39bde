import { useAppSelector } from '@/core/store/hooks'
import { selectActiveBabyId } from '@/core/store/selectors'
import { answerOnly, dataOf, type Known, known } from './known'
import { useGetFlagsQuery } from './stagesApi'

export type OrvantaVersion = 'v3' | 'v2'

/** The experience that the server has put the active baby on. The last one known holds until it says otherwise. */
export function useKnownOrvantaVersion(): Known<OrvantaVersion> {
  const flags = useGetFlagsQuery(useAppSelector(selectActiveBabyId), answerOnly())
  return known({ ...flags, currentData: flags.currentData?.orvantaVersion })
}

/**
 * "v3" for the current experience, "v2" for the older one. Undefined as long as it isn't known, which is neither: what
 * belongs to one experience asks for that one, never for "not the other".
 */
export const useOrvantaVersion = (): OrvantaVersion | undefined => dataOf(useKnownOrvantaVersion())
