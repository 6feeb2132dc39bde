import { useEffect, useEffectEvent, useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { selectUnsavedReactions } from '@/common/logging/kept'
import { useFoodCards } from '@/content'
import { askedAt, dataOf, useGetCurrentSkillsQuery, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { sortReactions, suspectsOf } from '@/model/allergens'
import { readFoodLogs } from '@/model/logs'
import { whenQuiet } from '@/ui/quiet'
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
  const unsaved = useAppSelector((state) => selectUnsavedReactions(state, babyId))
  const logs = useGetLogsForBabyQuery(babyId)
  const skills = useGetCurrentSkillsQuery({ babyId })
  const allergies = dataOf(useBabyAllergies(babyId))

  // What is remembered stays when an answer says nothing of logs.
  const foods = logs.currentData?.isSilent ? undefined : logs.currentData?.foods
  const asOf = askedAt(logs)
  const reacted = useMemo(
    () => foods && readFoodLogs(foods).filter((log) => log.reactions.length > 0 && log.customTitle === undefined),
    [foods],
  )
  const foodIds = useMemo(() => [...(reacted ?? []), ...unsaved].map(({ foodId }) => foodId), [reacted, unsaved])
  const { cardOf, areAnswered } = useFoodCards(foodIds)
  const sorted = useMemo(() => {
    if (!reacted || !allergies || !areAnswered) return undefined
    const withFood = (logged: readonly { id: string; foodId: string; reactions: readonly string[] }[]) =>
      logged.flatMap(({ id, reactions, foodId }) => {
        const food = cardOf(foodId)
        return food ? { id, reactions, food } : []
      })
    const { open, answered } = sortReactions(withFood(reacted), answers, allergies)
    return { open, answers: answered, unsaved: suspectsOf(sortReactions(withFood(unsaved), [], allergies).open) }
  }, [reacted, unsaved, allergies, areAnswered, cardOf, answers])

  useEffect(() => {
    if (sorted && asOf) dispatch(reactionsSorted({ babyId, ...sorted, asOf }))
  }, [dispatch, babyId, sorted, asOf])

  // A parent may have reported the allergen while they logged the reaction, so both answers have to be new.
  const isUpToDate = saved?.babyId === babyId && [logs, skills].every((answer) => askedAt(answer) >= saved.at)
  const ask = useEffectEvent(async (openBefore: readonly string[]) => {
    const fresh = () =>
      store.getState().openReactions.byBaby[babyId]?.open?.filter(({ name }) => !openBefore.includes(name)) ?? []
    const isInFront = () => ofBaby !== undefined || selectActiveBabyId(store.getState()) === babyId
    // The page or sheet that has saved it is closing.
    await wayBack()
    // Until then it stands on Today.
    if (await whenQuiet(() => isInFront() && fresh().length > 0)) askAboutReactions(babyId, fresh(), true)
  })
  useEffect(() => {
    if (!isUpToDate || !saved || !sorted) return
    dispatch(askedAboutSaved())
    void ask(saved.openBefore)
  }, [dispatch, isUpToDate, saved, sorted])

  return null
}
