import { useEffect } from 'react'

let inUse = 0

/** For what comes up by itself: it would cover what a parent is doing in a sheet. */
export const isSheetOpen = (): boolean => inUse > 0

/** Stands in every sheet, whose content is drawn as long as it is open. */
export function SheetInUse(): null {
  useEffect(() => {
    inUse += 1
    return () => {
      inUse -= 1
    }
  }, [])
  return null
}
