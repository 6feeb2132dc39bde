import { useState } from 'react'
import { getCalendarKey } from '@/model/days'
import { useSeenAgain } from './useSeenAgain'

/** Today, "yyyy-MM-dd", also on a page to which a parent comes back the next morning. */
export function useCurrentDay(): string {
  const [day, setDay] = useState(() => getCalendarKey())
  useSeenAgain(() => setDay(getCalendarKey()))
  return day
}
