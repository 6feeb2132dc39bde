/*
 * Writes calendar keys and Unix seconds as English texts, with 'en' passed explicitly so that the
 * app's own language has no say.
 */
import { calendarNames, getFormattedDate, getLogDay, getLongDate } from '@/i18n'
import { dateOfCalendarKey } from '@/model/days'

// These read the same in both languages.

/** "Mar 5, 2025". */
export const englishDate = (calendarKey: string): string => getFormattedDate(dateOfCalendarKey(calendarKey), 'en')

/** "March 5, 2025". */
export const englishFullDate = (calendarKey: string): string => getLongDate(dateOfCalendarKey(calendarKey), 'en')

/** "Mar 5". */
export const englishDay = (calendarKey: string): string => getLogDay(dateOfCalendarKey(calendarKey), 'en')

/** "Wednesday". */
export const englishWeekday = (calendarKey: string): string | undefined =>
  calendarNames.en.days[dateOfCalendarKey(calendarKey).getDay()]

/** "1:05 PM", of Unix seconds. */
export function englishTime(ts: number): string {
  // Date counts in milliseconds; the hours are those of the device's time zone.
  const date = new Date(ts * 1000)
  const minutes = String(date.getMinutes()).padStart(2, '0')
  // Hours 0 and 12 both leave 0, which becomes 12: 00:05 gives "12:05 AM", 13:05 "1:05 PM".
  return `${date.getHours() % 12 || 12}:${minutes} ${date.getHours() < 12 ? 'AM' : 'PM'}`
}
