import { useEffect } from 'react'
import { useWalkthroughContext } from '@/ui'
import type { PageScroll } from '../usePageScroll'

/** The buttons of the sections, and the bubble above them. */
const ROOM = 160

/**
 * Brings what the tour points at into view: its first step stands at the buttons of the sections, the others at the top.
 * `parts` changes whenever something above the buttons has come.
 */
export function useTourInView({ scroll, sectionArea, find }: PageScroll, height: number, parts: string): void {
  const { activeTooltip } = useWalkthroughContext()
  // biome-ignore lint/correctness/useExhaustiveDependencies: what comes later moves the buttons
  useEffect(() => {
    // The place of the buttons may be found when the tour is further on.
    let isPast = false
    const show = (y: number) => isPast || scroll.current?.scrollTo({ y, animated: false })
    if (activeTooltip === 1) find(sectionArea.current, (top) => top + ROOM > height && show(top - height / 2))
    if (activeTooltip > 1) show(0)
    return () => {
      isPast = true
    }
  }, [activeTooltip, height, parts, scroll, sectionArea, find])
}
