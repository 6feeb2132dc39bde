import { useEffect, useSyncExternalStore } from 'react'
import { askedAt, useGetCurrentSkillsQuery, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { suspectsOf } from '@/model/allergens'
import { whenQuiet } from '@/ui/quiet'
import { allergiesAskedAt } from '../answer/sources'
import { wayBack } from '../pickReactions'
import { askAboutReactions } from './askAboutReactions'
import { isAskedAbout } from './asking'
import { lookedAfter } from './lookedAfter'
import { askedAboutSaved, reactionsSorted } from './slice'
import { useSorted } from './useSorted'

/** Looks through the logs of the active baby for reactions, and of whatever other baby somebody reads them. */
export function ReactionKeeper() {
  const active = useAppSelector(selectActiveBabyId)
  const readers = useSyncExternalStore(lookedAfter.subscribe, lookedAfter.get)
  return [...new Set([active, ...readers.map(({ babyId }) => babyId)])].map((babyId) => (
    <KeeperOfBaby key={babyId} babyId={babyId} />
  ))
}

/** Until then they stand on Today, also when another baby comes in front first. */
async function askOnceQuiet(babyId: string, openBefore: readonly string[], isInFront: () => boolean): Promise<void> {
  const fresh = () =>
    store
      .getState()
      .openReactions.byBaby[babyId]?.open?.filter((one) => !openBefore.includes(one.name) && !isAskedAbout(one)) ?? []
  // The page or sheet that has saved it is closing.
  await wayBack()
  if (await whenQuiet(() => isInFront() && fresh().length > 0)) askAboutReactions(babyId, fresh(), true)
}

/** It also asks about a reaction that was just stored. */
function KeeperOfBaby({ babyId }: { babyId: string }) {
  const dispatch = useAppDispatch()
  const saved = useAppSelector(({ openReactions }) => openReactions.saved[babyId])
  const logs = useGetLogsForBabyQuery(babyId)
  const skills = useGetCurrentSkillsQuery({ babyId })
  // What is remembered stays when an answer says nothing of logs.
  const sorted = useSorted(babyId, logs.currentData?.isSilent ? undefined : logs.currentData?.foods)
  const asOf = askedAt(logs)
  const allergiesAsOf = useAppSelector((state) => allergiesAskedAt(state, babyId))

  useEffect(() => {
    const unsaved = suspectsOf(sorted.unsaved)
    if (babyId) dispatch(reactionsSorted({ babyId, ...sorted, unsaved, asOf, allergiesAsOf }))
  }, [dispatch, babyId, sorted, asOf, allergiesAsOf])

  // A parent may have reported the allergen while they logged the reaction, so both answers have to be new.
  const isUpToDate = saved && [logs, skills].every((answer) => askedAt(answer) >= saved.at)
  useEffect(() => {
    if (!isUpToDate || !saved || !sorted.open) return
    const { openBefore } = saved
    // What was saved may be among what isn't known yet.
    const isThere = sorted.open.some(({ name }) => !openBefore.includes(name))
    if (!isThere && sorted.unknown.length > 0) return
    let isInFront = true
    void askOnceQuiet(babyId, openBefore, () => isInFront).then(() => isInFront && dispatch(askedAboutSaved(babyId)))
    return () => {
      isInFront = false
    }
  }, [dispatch, babyId, isUpToDate, saved, sorted])

  return null
}
