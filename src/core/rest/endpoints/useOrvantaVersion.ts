import { useAppSelector } from '@/core/store/hooks'
import { selectActiveBabyId } from '@/core/store/selectors'
import { answerOnly, dataOf, type Known, known } from '../known'
import { useGetFlagsQuery } from './stagesApi'

export type OrvantaVersion = 'v3' | 'v2'

/**
 * The experience that the server has put a baby on: the older one as long as it has never named any. The last one known
 * holds until it says otherwise.
 */
export function useKnownOrvantaVersion(babyId?: string): Known<OrvantaVersion> {
  const active = useAppSelector(selectActiveBabyId)
  const flags = useGetFlagsQuery(babyId ?? active, answerOnly())
  return known({ ...flags, currentData: flags.currentData && (flags.currentData.orvantaVersion ?? 'v2') })
}

/**
 * "v3" for the current experience, "v2" for the older one. Undefined as long as it isn't known, which is neither: what
 * belongs to one experience asks for that one, never for "not the other".
 */
export const useOrvantaVersion = (babyId?: string): OrvantaVersion | undefined => dataOf(useKnownOrvantaVersion(babyId))
