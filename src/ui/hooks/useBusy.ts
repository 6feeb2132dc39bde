import { useState } from 'react'

/** For a button: whether its action still runs, and the action. */
export function useBusy(action: () => unknown): [isBusy: boolean, run: () => void] {
  const [isBusy, setIsBusy] = useState(false)
  const run = async () => {
    setIsBusy(true)
    try {
      await action()
    } finally {
      setIsBusy(false)
    }
  }
  return [isBusy, run]
}
