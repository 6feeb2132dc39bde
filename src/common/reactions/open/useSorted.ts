import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { selectUnsavedReactions } from '@/common/logging/kept'
import { type CardsOfIds, useFoodCards, useRecipeCards } from '@/content'
import { dataOf } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import {
  allergensToReport,
  allergensToReportOfRecipe,
  NO_REACTIONS,
  sortReactions,
  suspectsOf,
} from '@/model/allergens'
import { readFoodLogs, type TrackedFood } from '@/model/logs'

const NONE: string[] = []

/** Undefined as long as the card may still come. Nobody will know what was in a food that was withdrawn since. */
function allergensIn<Card>(
  { cardOf, areAnswered }: CardsOfIds<Card>,
  id: string,
  read: (card: Card) => string[],
): string[] | undefined {
  const card = cardOf(id)
  if (card) return read(card)
  return areAnswered ? [] : undefined
}

/**
 * All that a baby has reacted to, in its logs and in those that wait on the device. What isn't known holds up nothing
 * else: neither the logs, nor the allergies, nor what is in one of the foods.
 */
export function useSorted(babyId: string, foods: readonly TrackedFood[] | undefined) {
  const answers = useAppSelector(({ openReactions }) => openReactions.byBaby[babyId]?.answers ?? NONE)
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
  const recipeIds = useMemo(() => unsaved.flatMap(({ recipeId }) => recipeId ?? []), [unsaved])
  const foodCards = useFoodCards(foodIds)
  const mealCards = useRecipeCards(recipeIds)

  return useMemo(() => {
    const inFood = (id: string) => allergensIn(foodCards, id, allergensToReport)
    const inMeal = (id: string) =>
      allergensIn(mealCards, id, ({ allergens }) => allergensToReportOfRecipe(allergens ?? []))
    const logged = reacted?.map(({ id, reactions, foodId }) => ({ id, reactions, allergens: inFood(foodId) }))
    const waiting = unsaved.map(({ id, reactions, foodId, recipeId = '' }) => ({
      id,
      reactions,
      allergens: foodId ? inFood(foodId) : inMeal(recipeId),
    }))
    const known = logged && allergies && sortReactions(logged, answers, allergies)
    const kept = sortReactions(waiting, [], allergies ?? NO_REACTIONS.allergic)
    return {
      open: known?.open,
      answers: known?.answered ?? answers,
      unsaved: suspectsOf(kept.open),
      unknown: [...(known?.unknown ?? []), ...kept.unknown],
    }
  }, [reacted, unsaved, allergies, foodCards, mealCards, answers])
}
