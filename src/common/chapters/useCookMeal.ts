import { useEffect, useRef } from 'react'
import { logWholeMeal } from '@/common/logging/logWholeMeal'
import { useBadgeWatch } from '@/common/milestones'
import { tellThatNotMarked } from '@/common/path'
import { whenToPraise } from '@/common/reactions/answer'
import { navigate, Routes } from '@/core/navigation'
import { type OrvantaItem, type OrvantaSerie, orvantaApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { markCooked } from './markCooked'

const chapterOf = (babyId: string) =>
  orvantaApi.endpoints.getCurrentOrvantaItem.select({ babyId })(store.getState()).data

/** Whether this meal is the last one open of a series. */
const isLastOf = ({ recipes = [] }: OrvantaSerie, recipeId: string): boolean =>
  recipes.some(({ sys, isDone }) => sys.id === recipeId && !isDone) &&
  recipes.every(({ sys, isDone }) => isDone || sys.id === recipeId)

/** The baby knows its allergen now, unless they may react to it. */
async function celebrate(babyId: string, since: number, { allergen = '', allergenImage = '' }: OrvantaSerie) {
  const answerFor = await whenToPraise(babyId, since)
  if (answerFor([allergen]) !== 'fine') return
  navigate(Routes.home)
  navigate(Routes.orvantaIntroducedCompleted, { allergen, allergenImageUrl: allergenImage })
}

/**
 * Cooks a meal of the older path: logs it with all its foods, shows the way to the tracker, looks for badges, and
 * celebrates the series of an allergen that it ends: that comes later, and nothing waits for it. False when it is refused.
 * A sheet says when it is open: the other parent may have logged something since the page behind it was drawn.
 */
export function useCookMeal(isOpen = true): (recipeId: string, isBrief?: boolean) => Promise<boolean> {
  const babyId = useAppSelector(selectActiveBabyId)
  const watchBadges = useBadgeWatch(babyId, isOpen)
  const shown = useRef<OrvantaItem | null>(undefined)
  useEffect(() => {
    if (isOpen) shown.current = chapterOf(babyId)
  }, [isOpen, babyId])

  return async (recipeId, isBrief) => {
    const since = Date.now()
    // The next answer no longer holds a series that this meal ends.
    const serie = chapterOf(babyId)?.currentSerie
    const send = (earlierLogIds: readonly string[]) =>
      markCooked({ babyId, recipeId, shown: shown.current, earlierLogIds })
    const isCooked = await logWholeMeal(babyId, recipeId, watchBadges, send, isBrief)
    if (!isCooked) {
      tellThatNotMarked()
      return false
    }
    if (serie && isLastOf(serie, recipeId)) void celebrate(babyId, since, serie)
    return true
  }
}
