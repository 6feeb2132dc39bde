import { createContext, type ReactNode, useEffect, useState, useSyncExternalStore } from 'react'
import { watched } from '@/platform/watched'

const inUse = watched(0)
let endedAt = 0

/** For what comes up by itself: it would cover what a parent is doing in a sheet or a pop-up. */
export const isInUse = (): boolean => inUse.get() > 0

export const useIsInUse = () => useSyncExternalStore(inUse.subscribe, isInUse)

const JUST_NOW = 500
const isAfterAnother = () => isInUse() || Date.now() - endedAt < JUST_NOW

/** Inside a sheet or a pop-up: whether it came in the place of another, or over it. */
export const AfterAnother = createContext(false)

/** Stands in every sheet and pop-up, whose content is drawn as long as it is open. */
export function InUse({ children }: { children?: ReactNode }) {
  const [isAfter] = useState(isAfterAnother)
  useEffect(() => {
    inUse.set(inUse.get() + 1)
    return () => {
      endedAt = Date.now()
      inUse.set(inUse.get() - 1)
    }
  }, [])
  return <AfterAnother value={isAfter}>{children}</AfterAnother>
}
