import { createContext, type ReactNode, useEffect, useState } from 'react'

let inUse = 0
let endedAt = 0

/** For what comes up by itself: it would cover what a parent is doing in a sheet or a pop-up. */
export const isInUse = (): boolean => inUse > 0

const JUST_NOW = 500
const isAfterAnother = () => isInUse() || Date.now() - endedAt < JUST_NOW

/** Inside a sheet or a pop-up: whether it came in the place of another, or over it. */
export const AfterAnother = createContext(false)

/** Stands in every sheet and pop-up, whose content is drawn as long as it is open. */
export function InUse({ children }: { children?: ReactNode }) {
  const [isAfter] = useState(isAfterAnother)
  useEffect(() => {
    inUse += 1
    return () => {
      inUse -= 1
      endedAt = Date.now()
    }
  }, [])
  return <AfterAnother value={isAfter}>{children}</AfterAnother>
}
