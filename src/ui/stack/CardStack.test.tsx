/*
 * Drives the stack as a screen reader does, through its increment and decrement actions, and reads
 * back the one card that is reachable. Fake timers stand in for the movement, so `settle` has to
 * run after each step before `front` or `onSnapToItem` tells anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import { CardStack } from './CardStack'
import type { CardStackHandle } from './types'

const onSnapToItem = jest.fn()
const renderItem = jest.fn((name: string) => <Text>{name}</Text>)
const stack = createRef<CardStackHandle>()

const draw = (names: string[]) => (
  <CardStack
    ref={stack}
    label="Meals"
    items={names}
    keyOf={(name) => name}
    renderItem={renderItem}
    width={350}
    height={248}
    onSnapToItem={onSnapToItem}
  />
)
/**
 * 1000 ms outlast the 320 ms of a movement, so its end has been reported too.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000))
const turn = (actionName: 'increment' | 'decrement') => {
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } })
  settle()
}
/** What a screen reader finds: the front card only. */
const front = () =>
  screen
    .queryAllByText(/./)
    .map((text) => text.props.children)
    .join()

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})

// Three cards go from index 0 to 1, 2, 0 and back to 2. The row of two matters because the same
// card then lies both before and behind the front one.
it.each([
  [
    ['egg', 'fish', 'soup'],
    ['fish', 'soup', 'egg', 'soup'],
  ],
  [
    ['egg', 'fish'],
    ['fish', 'egg', 'fish', 'egg'],
  ],
])('turns over and over through %j', (names, seen) => {
  render(draw(names))
  const steps = ['increment', 'increment', 'increment', 'decrement'] as const
  const found = steps.map((step) => {
    turn(step)
    return front()
  })
  expect(found).toEqual(seen)
  expect(onSnapToItem.mock.calls.map(([index]) => names[index])).toEqual(seen)
})

it('keeps its card in front while the list changes, and another one when it is gone', () => {
  const { rerender } = render(draw(['egg', 'fish', 'soup', 'rice']))
  turn('decrement')
  expect(front()).toBe('rice')
  rerender(draw(['fish', 'rice', 'soup']))
  expect(front()).toBe('rice')
  // The kept index 3 is cut to 0, the last one left.
  rerender(draw(['fish']))
  expect(front()).toBe('fish')
  rerender(draw([]))
  expect(front()).toBe('')
})

it('goes back to the first card and draws nothing anew while it moves', () => {
  render(draw(['egg', 'fish', 'soup', 'rice', 'oats', 'pear', 'beet']))
  for (let step = 0; step < 4; step++) turn('increment')
  expect(front()).toBe('oats')
  act(() => stack.current?.resetToFirst())
  // Drops the drawing that laid `egg` before `oats`. The next 200 ms lie within the movement, when
  // nothing may be drawn.
  renderItem.mockClear()
  act(() => jest.advanceTimersByTime(200))
  expect(renderItem).not.toHaveBeenCalled()
  settle()
  expect(front()).toBe('egg')
  expect(onSnapToItem).toHaveBeenLastCalledWith(0)
})
