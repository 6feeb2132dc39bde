import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { selectUnsavedReactions } from '@/common/logging/outbox'
import { useFoodCards } from '@/content'
import { dataOf } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { allergensToReport, isContentKnown, NO_REACTIONS, sortReactions } from '@/model/allergens'
import { readFoodLogs, type TrackedFood } from '@/model/logs'
import { useSeenReactions } from './useOpenReactions'

const NONE: string[] = []

/**
 * All that a baby has reacted to, in its logs and in those that wait on the device. What isn't known holds up nothing
 * else: neither the logs, nor the allergies, nor what is in one of the foods.
 */
export function useSorted(babyId: string, foods: readonly TrackedFood[] | undefined) {
  const answers = useAppSelector(({ openReactions }) => openReactions.byBaby[babyId]?.answers ?? NONE)
  const seen = useSeenReactions(babyId)
  const unsaved = useAppSelector((state) => selectUnsavedReactions(state, babyId))
  const allergies = dataOf(useBabyAllergies(babyId))
  const reacted = useMemo(
    () => foods && readFoodLogs(foods).filter((log) => log.reactions.length > 0 && log.customTitle === undefined),
    [foods],
  )
  const foodIds = useMemo(
    () => [...(reacted ?? []), ...unsaved].flatMap(({ foodId }) => foodId ?? []),
    [reacted, unsaved],
  )
  const { cardOf, areAnswered } = useFoodCards(foodIds)

  return useMemo(() => {
    const allergensIn = (foodId: string, known?: readonly string[]) => {
      const card = cardOf(foodId)
      if (card && isContentKnown(card)) return allergensToReport(card)
      // Nobody will know what was in a food that was withdrawn since, or that no source tells of.
      return (card ? undefined : known) ?? (areAnswered ? [] : undefined)
    }
    const logged = reacted?.map(({ id, reactions, foodId }) => ({ id, reactions, allergens: allergensIn(foodId) }))
    const waiting = unsaved.map(({ id, reactions, foodId, allergens }) => ({
      id,
      reactions,
      allergens: foodId ? allergensIn(foodId, allergens) : allergens,
    }))
    const known = logged && allergies && sortReactions(logged, answers, allergies, seen)
    const kept = sortReactions(waiting, [], allergies ?? NO_REACTIONS.allergic)
    return {
      all: known?.all,
      explained: known?.explained,
      open: known?.open,
      unknown: known?.unknown ?? [],
      unsaved: kept.open,
      isUnsavedUnknown: kept.unknown.length > 0,
    }
  }, [reacted, unsaved, allergies, cardOf, areAnswered, answers, seen])
}
