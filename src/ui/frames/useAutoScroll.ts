/*
 * Compares the height of the content with that of its view and keeps the answer as state. The
 * heights arrive through the two setters in either order, and nothing is decided until both are
 * known; until then scrolling stays on.
 */
import { useEffect, useRef, useState } from 'react'

export interface FitThreshold {
  percent?: number
  point?: number
}

export function fits(contentHeight: number, viewHeight: number, { percent = 0.92, point = 0 }: FitThreshold): boolean {
  // A `point` other than 0 replaces `percent`; the two are never combined.
  return contentHeight < (point === 0 ? viewHeight * percent : viewHeight - point)
}

/** Turns scrolling off while the content fits its view with room to spare. */
export function useAutoScroll(isAuto: boolean, threshold: FitThreshold = {}) {
  const viewHeight = useRef<number | null>(null)
  const contentHeight = useRef<number | null>(null)
  const [isFitting, setIsFitting] = useState(false)

  const update = () => {
    if (!isAuto || viewHeight.current === null || contentHeight.current === null) return
    setIsFitting(fits(contentHeight.current, viewHeight.current, threshold))
  }
  // Runs after every render, so a changed threshold or `isAuto` counts without a new measurement.
  // An unchanged answer sets the same state, which ends the cycle.
  useEffect(update)

  return {
    scrollEnabled: !isAuto || !isFitting,
    setViewHeight: (height: number) => {
      viewHeight.current = height
      update()
    },
    setContentHeight: (height: number) => {
      contentHeight.current = height
      update()
    },
  }
}
