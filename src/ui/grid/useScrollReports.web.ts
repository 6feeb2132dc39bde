import { type RefObject, useEffect } from 'react'
import type { ScrollReport } from '../hooks/useScrollDirection'

/** Milliseconds between two reports of the position, which cost the browser a layout each. */
const REPORTS = 80

/** Tells where a list stands, in the way of phones. */
export function useScrollReports(list: RefObject<HTMLElement | null>, onScroll?: (report: ScrollReport) => void): void {
  useEffect(() => {
    const { current: node } = list
    if (!node || !onScroll) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const report = () => {
      timer = undefined
      // The browser would lay out a covered page for the answer, while it draws the one that covers it.
      if (node.closest('[aria-hidden=true]')) return
      onScroll({
        nativeEvent: {
          contentOffset: { x: 0, y: node.scrollTop },
          contentSize: { width: node.scrollWidth, height: node.scrollHeight },
          layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
        },
      })
    }
    const wait = () => {
      timer ??= setTimeout(report, REPORTS)
    }
    node.addEventListener('scroll', wait, { passive: true })
    return () => {
      node.removeEventListener('scroll', wait)
      clearTimeout(timer)
    }
  }, [list, onScroll])
}
