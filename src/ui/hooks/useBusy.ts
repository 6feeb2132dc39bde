import { useRef, useState } from 'react'

/** For a button: whether its action still runs, and the action. Pressed again meanwhile, it does nothing. */
export function useBusy<Values extends unknown[]>(
  action: (...values: Values) => unknown,
): [isBusy: boolean, run: (...values: Values) => void] {
  const [isBusy, setIsBusy] = useState(false)
  const isRunning = useRef(false)
  const run = async (...values: Values) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await action(...values)
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }
  return [isBusy, run]
}
