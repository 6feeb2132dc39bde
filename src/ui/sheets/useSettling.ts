import { use, useEffect, useState } from 'react'
import { AfterAnother } from '../quiet/InUse'

/** A sheet slides up for less than half a second, and then stands still for one. */
const SETTLED_MS = 1400
/** In the place of another, or over it, a parent has asked for it: only a second tap isn't meant for it. */
const SECOND_TAP_MS = 700

/** Inside a sheet: whether a press may still be meant for what was there before. */
export function useSettling(isUnasked: boolean): boolean {
  const [isSettling, setSettling] = useState(use(AfterAnother) || isUnasked)
  useEffect(() => {
    if (!isSettling) return
    const timer = setTimeout(() => setSettling(false), isUnasked ? SETTLED_MS : SECOND_TAP_MS)
    return () => clearTimeout(timer)
  }, [isSettling, isUnasked])
  return isSettling
}
