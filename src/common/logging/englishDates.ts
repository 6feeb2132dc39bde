import { format } from 'date-fns/format'
import { dateOfCalendarKey } from '@/model/days'

// These read the same in both languages.

/** "Mar 5, 2025". */
export const englishDate = (calendarKey: string): string => format(dateOfCalendarKey(calendarKey), 'MMM d, yyyy')

/** "March 5, 2025". */
export const englishFullDate = (calendarKey: string): string => format(dateOfCalendarKey(calendarKey), 'MMMM d, yyyy')

/** "Mar 5". */
export const englishDay = (calendarKey: string): string => format(dateOfCalendarKey(calendarKey), 'MMM d')

/** "Wednesday". */
export const englishWeekday = (calendarKey: string): string => format(dateOfCalendarKey(calendarKey), 'EEEE')

/** "1:05 PM", of Unix seconds. */
export const englishTime = (ts: number): string => format(new Date(ts * 1000), 'h:mm a')
