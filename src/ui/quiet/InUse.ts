import { useEffect } from 'react'

let inUse = 0

/** For what comes up by itself: it would cover what a parent is doing in a sheet or a pop-up. */
export const isInUse = (): boolean => inUse > 0

/** Stands in every sheet and pop-up, whose content is drawn as long as it is open. */
export function InUse(): null {
  useEffect(() => {
    inUse += 1
    return () => {
      inUse -= 1
    }
  }, [])
  return null
}
