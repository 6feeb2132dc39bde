import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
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

/** It also asks about a reaction that was just stored. */
function KeeperOfBaby({ babyId }: { babyId: string }) {
  const dispatch = useAppDispatch()
  const saved = useAppSelector(({ openReactions }) => openReactions.saved)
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
  const isUpToDate = saved?.babyId === babyId && [logs, skills].every((answer) => askedAt(answer) >= saved.at)
  const ask = useEffectEvent(async (openBefore: readonly string[]) => {
    const fresh = () =>
      store
        .getState()
        .openReactions.byBaby[babyId]?.open?.filter((one) => !openBefore.includes(one.name) && !isAskedAbout(one)) ?? []
    const isInFront = () => selectActiveBabyId(store.getState()) === babyId || lookedAfter.has(babyId)
    // The page or sheet that has saved it is closing.
    await wayBack()
    // Until then it stands on Today.
    if (await whenQuiet(() => isInFront() && fresh().length > 0)) askAboutReactions(babyId, fresh(), true)
  })
  useEffect(() => {
    if (!isUpToDate || !saved || !sorted.open) return
    // What was saved may be among what isn't known yet.
    const isThere = sorted.open.some(({ name }) => !saved.openBefore.includes(name))
    if (!isThere && sorted.unknown.length > 0) return
    dispatch(askedAboutSaved())
    void ask(saved.openBefore)
  }, [dispatch, isUpToDate, saved, sorted])

  return null
}
