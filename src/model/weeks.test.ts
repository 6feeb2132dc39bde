/*
 * Checks the weeks from Monday to Sunday with fixed days around the turn of the year and the
 * change of the clocks. Months in `new Date` count from 0, so 11 is December, while those in the
 * calendar keys count from 1.
 */
import { addDaysToDate, checkMultipleWeeks, rangeOf, weekOf, weekOffsetOf } from './weeks'

const days = (offset: number, today: Date) => weekOf(offset, today).map(({ date }) => date)

test.each([
  ['a Monday', 0, new Date(2025, 11, 29, 0, 5), '2025-12-29', '2026-01-04', 'Dec 29 - Jan 4'],
  ['a Sunday', 0, new Date(2026, 0, 4, 23, 55), '2025-12-29', '2026-01-04', 'Dec 29 - Jan 4'],
  ['the week in which the clocks change', 1, new Date(2026, 2, 18), '2026-03-23', '2026-03-29', 'Mar 23 - Mar 29'],
  ['the week before', -1, new Date(2024, 2, 4), '2024-02-26', '2024-03-03', 'Feb 26 - Mar 3'],
])('a week runs from Monday to Sunday: %s', (_name, offset, today, monday, sunday, range) => {
  const week = days(offset, today)
  // Seven different keys show that no day is doubled or skipped when the clocks change.
  expect([week.length, new Set(week).size, week[0], week[6]]).toEqual([7, 7, monday, sunday])
  expect(rangeOf(weekOf(offset, today))).toBe(range)
})

// For no day the list is empty: its set has size 0, its last entry is undefined, and it spans no
// second week.
test.each([
  ['a Monday and six more days', '2026-03-02', 7, '2026-03-08', false],
  ['a Tuesday and six more days', '2026-03-03', 7, '2026-03-09', true],
  ['five days over the start of summer time', '2026-03-27', 5, '2026-03-31', true],
  ['a single day', '2026-12-31', 1, '2026-12-31', false],
  ['the turn of the year within a week', '2026-12-31', 4, '2027-01-03', false],
  ['no day', '2026-12-31', 0, undefined, false],
])('meals fill one day after the other: %s', (_name, start, count, last, areSeveral) => {
  const filled = Array.from({ length: count }, (_, index) => addDaysToDate(start, index))
  expect([new Set(filled).size, filled.at(-1), checkMultipleWeeks(filled)]).toEqual([count, last, areSeveral])
})

// From Sunday 22 March, the Mondays of 23 March, 30 March and 6 April are crossed, which makes 3.
test.each([
  ['2026-03-22', new Date(2026, 2, 22, 23), 0],
  ['2026-04-06', new Date(2026, 2, 22, 23), 3],
  ['2025-12-31', new Date(2026, 0, 8), -1],
])('%s is found from %s', (day, today, offset) => {
  expect(weekOffsetOf(day, today)).toBe(offset)
  expect(weekOf(offset, today).map(({ date }) => date)).toContain(day)
})
