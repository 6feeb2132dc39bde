import { useCallback, useEffect } from 'react'
import { useFoodsScroll } from '@/core/navigation'
import { type ScrollReport, useScrollDirection } from '@/ui'
import { useFoodsTabContext } from './FoodsTabContext'

/** Lets the headers above a list give way while the parent reads on. Returns what the list reports its position to. */
export function useCollapsingHeader(isLong: boolean): (report: ScrollReport) => void {
  const { setFiltersVisibility } = useFoodsTabContext()
  const { scrollY } = useFoodsScroll()
  const showAll = useCallback(() => {
    setFiltersVisibility(true)
    scrollY?.set(0)
  }, [setFiltersVisibility, scrollY])
  const follow = useScrollDirection(
    () => setFiltersVisibility(false),
    () => setFiltersVisibility(true),
    isLong,
    showAll,
  )
  useEffect(() => showAll, [showAll])
  return useCallback(
    (report) => {
      if (isLong) scrollY?.set(report.nativeEvent.contentOffset.y)
      follow(report)
    },
    [isLong, scrollY, follow],
  )
}
