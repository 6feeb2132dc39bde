import { type Known, known, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { OpenReaction } from '@/model/allergens'

/**
 * A baby's reactions of which the parent hasn't said yet whether they may be an allergy; of the active baby unless
 * another is named. Undefined: not known.
 */
export const useOpenReactions = (ofBaby?: string): readonly OpenReaction[] | undefined =>
  useAppSelector((state) => state.openReactions.byBaby[ofBaby ?? selectActiveBabyId(state)]?.open)

/** The same for a page that can't be drawn without them. */
export function useKnownReactions(ofBaby?: string): Known<readonly OpenReaction[]> {
  const active = useAppSelector(selectActiveBabyId)
  const open = useOpenReactions(ofBaby)
  const logs = known(useGetLogsForBabyQuery(ofBaby ?? active))
  if (open) return { state: 'known', data: open }
  return logs.state === 'failed' ? logs : { state: 'loading' }
}
