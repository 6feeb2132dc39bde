import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useSharedHeader } from '@/common/collapsingHeader'
import { useTrackerScroll } from '@/core/navigation'
import type { ScrollReport } from '@/ui'

/** Lets the header above the tabs give way while a long list is read. Returns what the list reports its position to. */
export function useTrackerHeader(isLong: boolean): (report: ScrollReport) => void {
  const { scrollY } = useTrackerScroll()
  useFocusEffect(useCallback(() => () => scrollY?.set(0), [scrollY]))
  return useSharedHeader(scrollY, isLong)
}
