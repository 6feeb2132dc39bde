import { useRef, useState } from 'react'
import { hideFailures } from '../toasts/shown'

/**
 * For a button: whether its action still runs, and the action. Pressed again meanwhile, it does nothing. What was said of
 * a failed try goes when the next one begins.
 */
export function useBusy<Values extends unknown[]>(
  action: (...values: Values) => unknown,
): [isBusy: boolean, run: (...values: Values) => void] {
  const [isBusy, setIsBusy] = useState(false)
  const isRunning = useRef(false)
  const run = async (...values: Values) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    hideFailures()
    try {
      await action(...values)
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }
  return [isBusy, run]
}
