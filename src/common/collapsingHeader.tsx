import { createContext, type ReactNode, use, useCallback, useEffect, useMemo, useState } from 'react'
import { HEADER_HIDE_THRESHOLD } from '@/core/navigation/scroll'
import type { Watched } from '@/platform/watched'
import { type ScrollReport, useIsReachable, useScrollDirection } from '@/ui'

export type TabHeader = {
  /** False while the parent reads on down the list: the header gives way. */
  areFiltersVisible: boolean
  setFiltersVisibility: (isVisible: boolean) => void
}

const TabHeaderContext = createContext<TabHeader | null>(null)

/** Around the header and the list of one tab. */
export function TabHeaderProvider({ children }: { children: ReactNode }) {
  const [areFiltersVisible, setFiltersVisibility] = useState(true)
  const header = useMemo(() => ({ areFiltersVisible, setFiltersVisibility }), [areFiltersVisible])
  return <TabHeaderContext value={header}>{children}</TabHeaderContext>
}

/** `missing` tells whoever forgot the provider. */
export function useTabHeader(missing: string): TabHeader {
  const header = use(TabHeaderContext)
  if (!header) throw new Error(missing)
  return header
}

/**
 * Lets the headers above a list give way while the parent reads on: its own, where the tab has one that moves, and the one
 * above all tabs. Returns what the list reports its position to.
 */
export function useCollapsingHeader(
  own: TabHeader | undefined,
  scrollY: Watched<number> | undefined,
  isLong: boolean,
): (report: ScrollReport) => void {
  const setFiltersVisibility = own?.setFiltersVisibility
  const showAll = useCallback(() => {
    setFiltersVisibility?.(true)
    scrollY?.set(0)
  }, [setFiltersVisibility, scrollY])
  const follow = useScrollDirection(
    () => setFiltersVisibility?.(false),
    () => setFiltersVisibility?.(true),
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

/** What the header leaves free must not end the scrolling that hid it. */
const ROOM = 160

/**
 * Lets only the header that all tabs share give way, while a long list below it is read. Returns what the list reports
 * its position to; a list that goes, or makes way for the page beside it, brings the header back, even if it still moves.
 */
export function useSharedHeader(scrollY: Watched<number> | undefined, isLong = true): (report: ScrollReport) => void {
  const shared = useIsReachable() ? scrollY : undefined
  useEffect(() => () => shared?.set(0), [shared])
  return useCallback(
    ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      const isHidden = (shared?.get() ?? 0) > HEADER_HIDE_THRESHOLD
      const hasRoom = isHidden || contentSize.height - layoutMeasurement.height > ROOM
      shared?.set(isLong && hasRoom ? contentOffset.y : 0)
    },
    [shared, isLong],
  )
}
