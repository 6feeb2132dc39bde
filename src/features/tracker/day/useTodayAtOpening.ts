import { useLayoutEffect } from 'react'
import { useAppDispatch } from '@/core/store'
import { getCalendarKey } from '@/model/days'
import { setCalendarKey } from '../state'

/** The tracker always opens on today, also when the app has been running since yesterday. */
export function useTodayAtOpening(): void {
  const dispatch = useAppDispatch()
  useLayoutEffect(() => void dispatch(setCalendarKey(getCalendarKey())), [dispatch])
}
