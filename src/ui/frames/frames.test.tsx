/*
 * Checks the fit rule by itself, then its effect on an "auto" `Screen`, then when `useHeader` sets
 * the header. Navigation is mocked, so no navigator has to be mounted around what is rendered.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Screen } from './Screen'
import { fits } from './useAutoScroll'
import { useHeader } from './useHeader'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables whose
 * names begin with `mock`, so the prefix has to stay.
 */
const mockNavigation = { setOptions: jest.fn(), goBack: jest.fn() }
jest.mock('@/core/navigation', () => ({ useNavigation: () => mockNavigation }))
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true, useScrollToTop: () => {} }))

// Each pair sits on the limit, which itself no longer fits: 100 * 0.92 is 92, so 91 fits and 92
// doesn't. With a `point` of 100 the limit is 650 - 100, or 550.
it.each([
  [91, 100, {}, true],
  [92, 100, {}, false],
  [549, 650, { point: 100 }, true],
  [550, 650, { point: 100 }, false],
])('tells whether content %d high fits a view of %d with the threshold %p', (content, view, threshold, doesFit) => {
  expect(fits(content, view, threshold)).toBe(doesFit)
})

it('scrolls an "auto" screen only while its content does not fit, and passes the events on', () => {
  const onLayout = jest.fn()
  render(<Screen variant="auto" ScrollViewProps={{ testID: 'body', onLayout }} />)
  const resize = (height: number) => fireEvent(screen.getByTestId('body'), 'contentSizeChange', 300, height)
  fireEvent(screen.getByTestId('body'), 'layout', { nativeEvent: { layout: { height: 100 } } })
  expect(onLayout).toHaveBeenCalledTimes(1)
  // The last height, 50, shows that scrolling goes off again once the content has shrunk.
  const scrolls = [91, 92, 50].map((height) => {
    act(() => resize(height))
    return screen.getByTestId('body').props.scrollEnabled
  })
  expect(scrolls).toEqual([false, true, false])
})

it('sets the header again for a late title and for what it is told to follow, but not on every render', () => {
  const { setOptions } = mockNavigation
  const { rerender } = renderHook(
    ({ title, step, isOn }: { title?: string; step: number; isOn: boolean }) => useHeader({ title }, [step], isOn),
    { initialProps: { step: 1, isOn: false } },
  )
  expect(setOptions).not.toHaveBeenCalled()
  rerender({ step: 1, isOn: true })
  // The header object and the dependency array are new here but hold the same values, so the count
  // stays at one.
  rerender({ step: 1, isOn: true })
  expect(setOptions).toHaveBeenCalledTimes(1)
  rerender({ title: 'Avocado', step: 1, isOn: true })
  expect(setOptions).toHaveBeenCalledTimes(2)
  expect(setOptions.mock.lastCall[0].header().props.title).toBe('Avocado')
  rerender({ title: 'Avocado', step: 2, isOn: true })
  expect(setOptions).toHaveBeenCalledTimes(3)
})
