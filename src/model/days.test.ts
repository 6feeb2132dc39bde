/*
 * Checks that dates turned into day keys and back keep their local day, and that a key joined with
 * a clock time gives that very second.
 */
import { dateOfCalendarKey, getCalendarKey, getTsFromCalendarKey } from '@/model/days'

test('a day stays the same day on its way through a key, whatever the hour', () => {
  const lateEvening = new Date(2027, 2, 5, 23, 59, 58)
  const earlyMorning = new Date(2027, 2, 5, 0, 0, 1)
  expect([lateEvening, earlyMorning].map((date) => getCalendarKey(date))).toEqual(['2027-03-05', '2027-03-05'])
  expect(getCalendarKey(dateOfCalendarKey('2027-03-05'))).toBe('2027-03-05')
  const ts = getTsFromCalendarKey('2026-12-31', lateEvening)
  expect(new Date(ts * 1000)).toEqual(new Date(2026, 11, 31, 23, 59, 58))
})
