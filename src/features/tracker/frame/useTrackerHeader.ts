import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTrackerScroll } from '@/core/navigation'
import type { ScrollReport } from '@/ui'

/** What the header leaves free must not end the scrolling that hid it. */
const ROOM = 160

/** Lets the header above the tabs give way while a long list is read. Returns what the list reports its position to. */
export function useTrackerHeader(isLong: boolean): (report: ScrollReport) => void {
  const { scrollY } = useTrackerScroll()
  useFocusEffect(useCallback(() => () => scrollY?.set(0), [scrollY]))
  return useCallback(
    ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      const hasRoom = contentSize.height - layoutMeasurement.height > ROOM
      scrollY?.set(isLong && hasRoom ? contentOffset.y : 0)
    },
    [scrollY, isLong],
  )
}
