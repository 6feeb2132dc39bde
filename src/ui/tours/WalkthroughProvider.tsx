import { createContext, type ReactNode, use, useCallback, useEffect, useMemo, useState } from 'react'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { deviceStorage } from '@/platform'

const sections = ['navigation', 'tracker', 'foods', 'food_details', 'meals'] as const

export type WalkthroughSection = (typeof sections)[number]

const keyOf = (section: WalkthroughSection) => `walkthrough_completed_${section}`

/** A mark that can't be written lets the tour come back, which harms nobody. */
const mark = (section: WalkthroughSection, isCompleted: boolean) =>
  void deviceStorage.setItem(keyOf(section), String(isCompleted)).catch(() => {})

const readMark = async (section: WalkthroughSection) => {
  try {
    return (await deviceStorage.getItem(keyOf(section))) === 'true'
  } catch {
    return false
  }
}

interface WalkthroughState {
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
  children?: ReactNode
}

/** The first-visit tour of one section, which shows until the parent has finished or closed it once. */
export function WalkthroughProvider({ section, children }: WalkthroughProviderProps) {
  const [activeTooltip, setActiveTooltip] = useState(0)
  const [walkthroughHidden, setHidden] = useState(false)
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    let isCurrent = true
    void readMark(section).then((isCompleted) => {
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
      mark(section, true)
      setActiveTooltip(0)
      logCustomEvent(event, { from: section })
    },
    [section],
  )

  const state = useMemo(
    () => ({
      activeTooltip,
      setActiveTooltip,
      walkthroughHidden,
      isReady,
      setIsReady,
      handleClose: () => end(BRAZE_EVENTS.WalkthroughClosed),
      handleDone: () => end(BRAZE_EVENTS.WalkthroughCompleted),
      handleReset: () => {
        for (const each of sections) mark(each, false)
        setHidden(false)
        setActiveTooltip(1)
      },
    }),
    [activeTooltip, walkthroughHidden, isReady, end],
  )
  return <WalkthroughContext value={state}>{children}</WalkthroughContext>
}

export function useWalkthroughContext(): WalkthroughState {
  const state = use(WalkthroughContext)
  if (!state) throw new Error('useWalkthroughContext must be used within a WalkthroughProvider')
  return state
}
