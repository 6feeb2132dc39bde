import { type Known, known, useGetLogsForBabyQuery, useReads } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { NamedReaction, OpenReaction } from '@/model/allergens'
import { useLookedAfter } from './lookedAfter'

const LOGS = ['getLogsForBaby']

/**
 * A baby's reactions of which the parent hasn't said yet whether they may be an allergy; of the active baby unless
 * another is named. Undefined: not known.
 */
export function useOpenReactions(ofBaby?: string): readonly OpenReaction[] | undefined {
  useReads(LOGS)
  useLookedAfter(ofBaby)
  return useAppSelector((state) => state.openReactions.byBaby[ofBaby ?? selectActiveBabyId(state)]?.open)
}

const NONE: readonly NamedReaction[] = []

/** All reactions in a baby's logs, as far as the device knows them. */
export const useSeenReactions = (babyId: string): readonly NamedReaction[] =>
  useAppSelector(({ openReactions }) => openReactions.byBaby[babyId]?.seen ?? NONE)

/** The same for a page that can't be drawn without them. */
export function useKnownReactions(ofBaby?: string): Known<readonly OpenReaction[]> {
  const active = useAppSelector(selectActiveBabyId)
  const open = useOpenReactions(ofBaby)
  const logs = known(useGetLogsForBabyQuery(ofBaby ?? active))
  if (open) return { state: 'known', data: open }
  return logs.state === 'failed' ? logs : { state: 'loading' }
}
