import { useEffect, useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { useFoodCards } from '@/content'
import { dataOf, useGetCurrentSkillsQuery, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { sortReactions } from '@/model/allergens'
import { readFoodLogs } from '@/model/logs'
import { wayBack } from '../pickReactions'
import { askAboutReactions } from './askAboutReactions'
import { askedAboutSaved, reactionsSorted } from './slice'

const NONE: string[] = []

/**
 * Looks through the logs of a baby for reactions, and asks about one that was just stored. The active baby always has one;
 * a page about another baby brings its own.
 */
export function ReactionKeeper({ ofBaby }: { ofBaby?: string }) {
  const dispatch = useAppDispatch()
  const active = useAppSelector(selectActiveBabyId)
  const babyId = ofBaby ?? active
  const answers = useAppSelector(({ openReactions }) => openReactions.byBaby[babyId]?.answers ?? NONE)
  const saved = useAppSelector(({ openReactions }) => openReactions.saved)
  const logs = useGetLogsForBabyQuery(babyId)
  const skills = useGetCurrentSkillsQuery({ babyId })
  const allergies = dataOf(useBabyAllergies(babyId))

  const foods = logs.currentData?.foods
  const asOf = logs.fulfilledTimeStamp
  const reacted = useMemo(
    () => foods && readFoodLogs(foods).filter((log) => log.reactions.length > 0 && log.customTitle === undefined),
    [foods],
  )
  const { cardOf, areAnswered } = useFoodCards(useMemo(() => reacted?.map(({ foodId }) => foodId) ?? NONE, [reacted]))
  const sorted = useMemo(() => {
    if (!reacted || !allergies || !areAnswered) return undefined
    const logged = reacted.flatMap(({ id, reactions, foodId }) => {
      const food = cardOf(foodId)
      return food ? { id, reactions, food } : []
    })
    return sortReactions(logged, answers, allergies)
  }, [reacted, allergies, areAnswered, cardOf, answers])

  useEffect(() => {
    if (!sorted || !asOf) return
    dispatch(reactionsSorted({ babyId, open: sorted.open, answers: sorted.answered, asOf }))
  }, [dispatch, babyId, sorted, asOf])

  // A parent may have reported the allergen while they logged the reaction, so both answers have to be new.
  const isUpToDate =
    saved?.babyId === babyId && [logs, skills].every(({ fulfilledTimeStamp = 0 }) => fulfilledTimeStamp > saved.at)
  useEffect(() => {
    if (!isUpToDate || !saved || !sorted) return
    const fresh = sorted.open.filter(({ name }) => !saved.openBefore.includes(name))
    dispatch(askedAboutSaved())
    // The page or sheet that has saved it is closing.
    void wayBack().then(() => askAboutReactions(babyId, fresh))
  }, [dispatch, babyId, isUpToDate, saved, sorted])

  return null
}
