/*
 * Drives `useSharedHeader` with made-up scroll reports and reads from `scrollY` what the header
 * would follow: 0 brings it back, any larger value is the list's position.
 */
import { renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { watched } from '@/platform/watched'
import { ReachableContext } from '@/ui/stack/useIsReachable'
import { useSharedHeader } from './collapsingHeader'

const VIEW = 500
/** What the header leaves to the list when it gives way. */
const HEADER = 100

it('lets the header give way only where enough is left to read, and brings it back with the next list', () => {
  const scrollY = watched(0)
  const { result, unmount } = renderHook(() => useSharedHeader(scrollY))
  const scroll = (y: number, height: number, room = VIEW) => {
    const contentSize = { width: 390, height }
    const layoutMeasurement = { width: 390, height: room }
    result.current({ nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement } })
    return scrollY.get()
  }
  // Only 60 of the content lies beyond the view, less than the 160 required, so the position isn't
  // passed on.
  expect(scroll(60, VIEW + 60)).toBe(0)
  // With 170 beyond the view there is enough.
  expect(scroll(60, VIEW + 170)).toBe(60)
  // The list has more room now, which must not bring the header back by itself.
  expect(scroll(60, VIEW + 170, VIEW + HEADER)).toBe(60)
  // A list that goes resets the position for the one after it.
  unmount()
  expect(scrollY.get()).toBe(0)
})

it('brings the header back when its list makes way for the page beside it, however long that goes on moving', () => {
  const scrollY = watched(0)
  let isInFront = true
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(ReachableContext, { value: isInFront }, children)
  const { result, rerender } = renderHook(() => useSharedHeader(scrollY), { wrapper })
  const contentSize = { width: 390, height: 3000 }
  const scroll = (y: number) =>
    result.current({
      nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: { width: 390, height: VIEW } },
    })
  scroll(800)
  expect(scrollY.get()).toBe(800)
  // The wrapper reads this variable anew when `rerender` runs, which puts the list behind the page
  // beside it.
  isInFront = false
  rerender({})
  // A report that still comes in after the change is dropped; otherwise 900 would hide the header
  // again.
  scroll(900)
  expect(scrollY.get()).toBe(0)
})
