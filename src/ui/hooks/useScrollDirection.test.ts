/*
 * Feeds made-up scroll events to the hook's handler and compares the turns it reports. One
 * rendered hook serves the whole test, so each step starts from the offset and direction the step
 * before it left.
 */
import { renderHook } from '@testing-library/react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useScrollDirection } from './useScrollDirection'

/**
 * The content is 900 high, so the list ends at 400 with a room of 500, and at 350 with 550.
 */
const at = (y: number, room = 500) =>
  ({
    nativeEvent: { contentOffset: { x: 0, y }, contentSize: { height: 900 }, layoutMeasurement: { height: room } },
  }) as NativeSyntheticEvent<NativeScrollEvent>

it('reports each turn once, and neither a trembling finger nor the spring at the ends', () => {
  const turns: string[] = []
  const { result, rerender } = renderHook(
    ({ isEnabled }: { isEnabled: boolean }) =>
      useScrollDirection(
        () => turns.push('down'),
        () => turns.push('up'),
        isEnabled,
        () => turns.push('reset'),
      ),
    { initialProps: { isEnabled: true } },
  )
  // Emptying `turns` here leaves each expectation only the reports since the last one.
  const scroll = (...offsets: number[]) => {
    for (const offset of offsets) result.current(at(offset))
    return turns.splice(0)
  }
  expect(scroll(-20, 0, 4)).toEqual([])
  // 57 is only 3 back from 60, less than the 8 that count as a turn.
  expect(scroll(30, 60, 57, 90)).toEqual(['down'])
  expect(scroll(400, 430, 400)).toEqual([])
  expect(scroll(350, 300)).toEqual(['up'])
  expect(scroll(340, 3, 0)).toEqual(['down', 'up'])
  expect(scroll(400)).toEqual(['down'])
  // At its end the list moves along with the header above it.
  result.current(at(350, 550))
  result.current(at(400, 500))
  expect(scroll(400)).toEqual([])
  rerender({ isEnabled: false })
  expect(scroll(200)).toEqual(['reset', 'up'])
})
