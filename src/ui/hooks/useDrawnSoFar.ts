import { startTransition, useEffect, useState } from 'react'

/**
 * How much of a long list is drawn by now: as much as a screen shows at once, then a little more between the frames, so
 * that the page opens at once and nothing is left to draw while the parent scrolls.
 */
export function useDrawnSoFar(total: number, first: number, step: number): number {
  const [drawn, setDrawn] = useState(first)
  const isComplete = drawn >= total
  useEffect(() => {
    if (!isComplete) startTransition(() => setDrawn(drawn + step))
  }, [drawn, step, isComplete])
  return Math.min(drawn, total)
}
