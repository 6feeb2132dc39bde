/*
 * Checks what `useToday` does when the tracker is seen again on the next morning. The clock is
 * faked, and the hook writes to a real store that holds only the tracker's state.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { useSeenAgain } from '@/core/navigation'
import { provideStore } from '@/core/store/access'
import { reducers, setCalendarKey } from '../state'
import { useToday } from './useToday'

// Mocked so that the test can decide when the screen is seen again.
jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), useSeenAgain: jest.fn() }))

it.each([
  ['moves on with the day', undefined, '2026-05-05'],
  ['stays on the day that the parent chose', '2026-04-30', '2026-04-30'],
])('left open overnight, %s', (_, chosen, shown) => {
  // Months count from zero, so this is 4 May at 22:00 local time.
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 22) })
  const store = configureStore({ reducer: { tracker: reducers.tracker } })
  provideStore(store as never)
  renderHook(useToday, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  })
  if (chosen) act(() => void store.dispatch(setCalendarKey(chosen)))
  jest.setSystemTime(new Date(2026, 4, 5, 6))
  // Calls what the latest render handed over. Without a choice the store still holds 4 May and
  // moves on, but 30 April differs from it and stays.
  act(() => jest.mocked(useSeenAgain).mock.lastCall?.[0]())
  expect(store.getState().tracker.calendarKey).toBe(shown)
})
