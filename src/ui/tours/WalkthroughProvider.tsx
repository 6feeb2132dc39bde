import { createContext, type ReactNode, type RefObject, use, useCallback, useEffect, useMemo, useState } from 'react'
import type { View } from 'react-native'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { readFlag, writeFlag } from '@/platform'

const sections = ['navigation', 'tracker', 'foods', 'food_details', 'meals'] as const

export type WalkthroughSection = (typeof sections)[number]

const keyOf = (section: WalkthroughSection) => `walkthrough_completed_${section}`

interface WalkthroughState {
  /** Where bars lie over the end of what scrolls. */
  page?: RefObject<View | null>
  /** The step that shows, from 1; 0 is none. */
  activeTooltip: number
  setActiveTooltip: (step: number) => void
  /** Whether the section had been completed when it was last read. */
  walkthroughHidden: boolean
  /** For the screen: its first target is laid out. */
  isReady: boolean
  setIsReady: (isReady: boolean) => void
  handleClose: () => void
  handleDone: () => void
  /** Forgets that any section was completed. */
  handleReset: () => void
}

const WalkthroughContext = createContext<WalkthroughState | null>(null)

interface WalkthroughProviderProps {
  section: WalkthroughSection
  page?: RefObject<View | null>
  children?: ReactNode
}

/** The first-visit tour of one section, which shows until the parent has finished or closed it once. */
export function WalkthroughProvider({ section, page, children }: WalkthroughProviderProps) {
  const [activeTooltip, setActiveTooltip] = useState(0)
  const [walkthroughHidden, setHidden] = useState(false)
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    let isCurrent = true
    void readFlag(keyOf(section)).then((isCompleted = false) => {
      if (!isCurrent) return
      setHidden(isCompleted)
      if (!isCompleted) setActiveTooltip(1)
    })
    return () => {
      isCurrent = false
    }
  }, [section])

  const end = useCallback(
    (event: string) => {
      void writeFlag(keyOf(section), true)
      setActiveTooltip(0)
      logCustomEvent(event, { from: section })
    },
    [section],
  )

  const state = useMemo(
    () => ({
      page,
      activeTooltip,
      setActiveTooltip,
      walkthroughHidden,
      isReady,
      setIsReady,
      handleClose: () => end(BRAZE_EVENTS.WalkthroughClosed),
      handleDone: () => end(BRAZE_EVENTS.WalkthroughCompleted),
      handleReset: () => {
        for (const each of sections) void writeFlag(keyOf(each), false)
        setHidden(false)
        setActiveTooltip(1)
      },
    }),
    [page, activeTooltip, walkthroughHidden, isReady, end],
  )
  return <WalkthroughContext value={state}>{children}</WalkthroughContext>
}

export function useWalkthroughContext(): WalkthroughState {
  const state = use(WalkthroughContext)
  if (!state) throw new Error('useWalkthroughContext must be used within a WalkthroughProvider')
  return state
}
