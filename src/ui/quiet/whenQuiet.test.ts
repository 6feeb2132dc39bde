/*
 * Runs `whenQuiet` on a fake clock, with a store that holds only the `ui` slice. The time at which
 * something was last let through lives in the module and outlasts a test, so the later tests first
 * move the clock on by five seconds.
 */
import { configureStore } from '@reduxjs/toolkit'
import { provideStore } from '@/core/store/access'
import { setIsBusy, uiReducer } from '@/core/store/uiSlice'
import { noteTouches } from '@/platform/pressing'
import { CustomToast } from '../toasts'
import { whenQuiet } from './whenQuiet'

const store = configureStore({ reducer: { ui: uiReducer } })
provideStore(store as never)

// The fake timers replace `Date` too, so the pauses and the time since the last arrival advance
// together.
beforeAll(() => jest.useFakeTimers())

/**
 * Gives back a function and not the outcome itself, so that a test can move the clock on and look
 * again.
 */
async function isQuietAfter(milliseconds: number, isStillWanted?: () => boolean) {
  let outcome: boolean | undefined
  void whenQuiet(isStillWanted).then((isQuiet) => {
    outcome = isQuiet
  })
  await jest.advanceTimersByTimeAsync(milliseconds)
  return () => outcome
}

it.each([
  ['a finger is on the screen', () => noteTouches(1), () => noteTouches(0)],
  [
    'something runs that covers the screen',
    () => store.dispatch(setIsBusy(true)),
    () => store.dispatch(setIsBusy(false)),
  ],
])('waits as long as %s', async (_, begin, end) => {
  begin()
  const outcome = await isQuietAfter(5000)
  expect(outcome()).toBeUndefined()
  end()
  await jest.advanceTimersByTimeAsync(1000)
  expect(outcome()).toBe(true)
  // Leaves the arrival time of this one behind before the next case.
  await jest.advanceTimersByTimeAsync(5000)
})

it('is held back by no message, not even one that stands until a parent has seen to it', async () => {
  await jest.advanceTimersByTimeAsync(5000)
  CustomToast.show({ message: 'Not saved', visibilityTime: Number.POSITIVE_INFINITY })
  expect((await isQuietAfter(0))()).toBe(true)
})

it('lets one come up after the other, and gives up what isn’t wanted any more', async () => {
  await jest.advanceTimersByTimeAsync(5000)
  // The first goes through at once. The second looks every 300 ms and finds less than the 1000 ms
  // of an arrival gone by; it gets through at 1200.
  const [first, second] = [await isQuietAfter(0), await isQuietAfter(500)]
  expect([first(), second()]).toEqual([true, undefined])
  await jest.advanceTimersByTimeAsync(1000)
  expect(second()).toBe(true)
  // Answers at once, although the second has only just come up: whether it is wanted is asked
  // before anything else.
  expect((await isQuietAfter(0, () => false))()).toBe(false)
})

it('lets a badge wait for whatever else is due, however long that has waited', async () => {
  await jest.advanceTimersByTimeAsync(5000)
  noteTouches(1)
  const order: string[] = []
  void whenQuiet(undefined, undefined, true).then(() => order.push('badge'))
  await jest.advanceTimersByTimeAsync(500)
  void whenQuiet().then(() => order.push('celebration'))
  await jest.advanceTimersByTimeAsync(400)
  // The finger lifts at 900 ms. The celebration, begun at 500, looks again at 1100 and goes
  // through; the badge then waits out its arrival and follows at 2400.
  noteTouches(0)
  await jest.advanceTimersByTimeAsync(5000)
  expect(order).toEqual(['celebration', 'badge'])
})
