import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { congratsShownSelector } from '@/common/chapters'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { OrvantaItem } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { isToastShown } from '@/ui'
import { whenQuiet } from '@/ui/quiet'

export const isFinished = ({ isCompleted, completed, completionQuantity }: OrvantaItem): boolean =>
  Boolean(isCompleted && completed && completionQuantity)

/**
 * Celebrates a finished chapter unless the parent has chosen to stay in it. The home stays open behind other pages, so
 * each answer is looked at once, and only while the home is in front. The last meal may have been cooked by the other
 * parent: nobody is taken away from what they are doing.
 */
export function useCompletionCheck(chapter: OrvantaItem | undefined): void {
  const isInFront = useIsFocused()
  const stayedIn = useAppSelector(congratsShownSelector)
  const checked = useRef<OrvantaItem>(undefined)
  useEffect(() => {
    if (!isInFront || !chapter || checked.current === chapter) return
    const { sys, title, currentSerie } = chapter
    if (!isFinished(chapter) || stayedIn === sys.id) return
    let isWanted = true
    const celebrate = async () => {
      if (
        !(await whenQuiet(
          () => isWanted,
          () => !isToastShown(),
        ))
      )
        return
      checked.current = chapter
      trackMixpanel(MIXPANEL_EVENTS.OrvantaCompletedModule, { title })
      logCustomEvent(BRAZE_EVENTS.OrvantaCompletedModule, { title })
      if (!currentSerie) navigate(Routes.orvantaCompletedItem, { orvantaItemId: sys.id })
    }
    void celebrate()
    return () => {
      isWanted = false
    }
  }, [isInFront, chapter, stayedIn])
}
