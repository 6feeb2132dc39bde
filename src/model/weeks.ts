import { addDays } from 'date-fns/addDays'
import { differenceInCalendarWeeks } from 'date-fns/differenceInCalendarWeeks'
import { getLogDay } from '@/i18n'
import { dateOfCalendarKey, getCalendarKey } from './days'

const DAY_NAMES = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const

export type WeekDay = {
  dayName: (typeof DAY_NAMES)[number]
  /** The calendar key, by which a plan holds the day's meals. */
  date: string
  /** "Dec 15". */
  displayDate: string
  /** "M". */
  dayLetter: string
}

/** A week from Monday to Sunday: 0 is the one that holds today, 1 the next, -1 the last. */
export function weekOf(offset: number, today: Date = new Date()): WeekDay[] {
  // At noon no change of the clock moves a day into another.
  const noon = new Date(today.getFullYear(), today.getMonth(), today.getDate(), 12)
  const daysSinceMonday = (noon.getDay() + 6) % 7
  return DAY_NAMES.map((dayName, index) => {
    const day = addDays(noon, index - daysSinceMonday + 7 * offset)
    return {
      dayName,
      date: getCalendarKey(day),
      displayDate: getLogDay(day, 'en'),
      dayLetter: dayName.charAt(0).toUpperCase(),
    }
  })
}

/** "Dec 15 - Dec 21". */
export const rangeOf = (week: readonly WeekDay[]): string => `${week[0]?.displayDate} - ${week.at(-1)?.displayDate}`

/** How many weeks a day lies from the one that holds today. */
export const weekOffsetOf = (day: string, today: Date = new Date()): number =>
  differenceInCalendarWeeks(dateOfCalendarKey(day), today, { weekStartsOn: 1 })

export const addDaysToDate = (day: string, days: number): string =>
  getCalendarKey(addDays(dateOfCalendarKey(day), days))

/** Whether the days lie in more than one week. */
export const checkMultipleWeeks = (days: readonly string[]): boolean =>
  new Set(days.map((day) => weekOffsetOf(day))).size > 1
