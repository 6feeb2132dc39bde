import { useCallback, useRef } from 'react'
import type { ScrollView, View } from 'react-native'

/** The scroll view of a food's page, with the ways to its parts. */
export function usePageScroll() {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const sectionArea = useRef<View>(null)
  /** Tells how far down the page a part of it stands. */
  const find = useCallback((part: View | null, use: (top: number) => void) => {
    if (content.current) part?.measureLayout(content.current, (_left, top) => use(top))
  }, [])
  const scrollTo = useCallback(
    (part: View | null) => find(part, (top) => scroll.current?.scrollTo({ y: top, animated: true })),
    [find],
  )
  const showSection = useCallback(() => scrollTo(sectionArea.current), [scrollTo])
  return { scroll, content, sectionArea, find, scrollTo, showSection }
}

export type PageScroll = ReturnType<typeof usePageScroll>
