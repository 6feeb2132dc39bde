import { useCallback, useState } from 'react'

/**
 * Tells what the service has answered since the screen opened. A stored answer may be from before a reaction was
 * reported, so nothing is decided by it.
 */
export function useVisit() {
  const [openedAt] = useState(Date.now)
  return useCallback(
    ({ fulfilledTimeStamp = 0 }: { fulfilledTimeStamp?: number }) => fulfilledTimeStamp >= openedAt,
    [openedAt],
  )
}
