import { rangeOf, weekOf } from './weeks'

const days = (offset: number, today: Date) => weekOf(offset, today).map(({ date }) => date)

test.each([
  ['a Monday', 0, new Date(2025, 11, 29, 0, 5), '2025-12-29', '2026-01-04', 'Dec 29 - Jan 4'],
  ['a Sunday', 0, new Date(2026, 0, 4, 23, 55), '2025-12-29', '2026-01-04', 'Dec 29 - Jan 4'],
  ['the week in which the clocks change', 1, new Date(2026, 2, 18), '2026-03-23', '2026-03-29', 'Mar 23 - Mar 29'],
  ['the week before', -1, new Date(2024, 2, 4), '2024-02-26', '2024-03-03', 'Feb 26 - Mar 3'],
])('a week runs from Monday to Sunday: %s', (_name, offset, today, monday, sunday, range) => {
  const week = days(offset, today)
  expect([week.length, new Set(week).size, week[0], week[6]]).toEqual([7, 7, monday, sunday])
  expect(rangeOf(weekOf(offset, today))).toBe(range)
})
