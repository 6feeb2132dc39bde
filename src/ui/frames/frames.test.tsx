import { fits } from './useAutoScroll'

it.each([
  [91, 100, {}, true],
  [92, 100, {}, false],
  [549, 650, { point: 100 }, true],
  [550, 650, { point: 100 }, false],
])('content %d high in a view of %d with threshold %p', (content, view, threshold, doesFit) => {
  expect(fits(content, view, threshold)).toBe(doesFit)
})
