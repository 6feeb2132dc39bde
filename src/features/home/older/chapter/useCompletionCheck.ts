import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { congratsShownSelector } from '@/common/chapters'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { OrvantaItem } from '@/core/rest'
import { useAppSelector } from '@/core/store'

export const isFinished = ({ isCompleted, completed, completionQuantity }: OrvantaItem): boolean =>
  Boolean(isCompleted && completed && completionQuantity)

/**
 * Celebrates a finished chapter unless the parent has chosen to stay in it. The home stays open behind other pages, so
 * each answer is looked at once, and only while the home is in front.
 */
export function useCompletionCheck(chapter: OrvantaItem | undefined): void {
  const isInFront = useIsFocused()
  const stayedIn = useAppSelector(congratsShownSelector)
  const checked = useRef<OrvantaItem>(undefined)
  useEffect(() => {
    if (!isInFront || !chapter || checked.current === chapter) return
    checked.current = chapter
    const { sys, title, currentSerie } = chapter
    if (!isFinished(chapter) || stayedIn === sys.id) return
    trackMixpanel(MIXPANEL_EVENTS.OrvantaCompletedModule, { title })
    logCustomEvent(BRAZE_EVENTS.OrvantaCompletedModule, { title })
    if (!currentSerie) navigate(Routes.orvantaCompletedItem, { orvantaItemId: sys.id })
  }, [isInFront, chapter, stayedIn])
}
