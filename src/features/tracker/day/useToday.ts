import { useLayoutEffect, useRef } from 'react'
import { useSeenAgain } from '@/core/navigation'
import { store, useAppDispatch } from '@/core/store'
import { getCalendarKey } from '@/model/days'
import { setCalendarKey } from '../state'

/** The tracker opens on today, and moves on with it when it was left open, unless the parent had chosen another day. */
export function useToday(): void {
  const dispatch = useAppDispatch()
  const today = useRef(getCalendarKey())
  useLayoutEffect(() => void dispatch(setCalendarKey(getCalendarKey())), [dispatch])
  useSeenAgain(() => {
    const last = today.current
    today.current = getCalendarKey()
    if (store.getState().tracker.calendarKey === last) dispatch(setCalendarKey(today.current))
  })
}
