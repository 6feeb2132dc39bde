import { calendarNames, type Language } from '@/i18n'
import { dateOfCalendarKey, getCalendarKey } from '@/model/days'

/** "yyyy-MM" of a day. */
export const monthOf = (day: string): string => day.slice(0, 7)

export const monthAfter = (month: string, steps = 1): string => {
  const date = dateOfCalendarKey(`${month}-01`)
  date.setMonth(date.getMonth() + steps)
  return monthOf(getCalendarKey(date))
}

/** The whole weeks that hold a month, Sunday first, with the days of its neighbours in them. */
export function weeksOf(month: string): string[][] {
  const date = dateOfCalendarKey(`${month}-01`)
  date.setDate(1 - date.getDay())
  const weeks: string[][] = []
  while (weeks.length === 0 || monthOf(getCalendarKey(date)) === month) {
    const week: string[] = []
    for (let day = 0; day < 7; day += 1) {
      week.push(getCalendarKey(date))
      date.setDate(date.getDate() + 1)
    }
    weeks.push(week)
  }
  return weeks
}

/** "Sun", "dom". */
export const dayNames = (language: Language) => calendarNames[language].days.map((name) => name.slice(0, 3))

/** "March 2025", "marzo 2025". */
export function titleOf(month: string, language: Language): string {
  const date = dateOfCalendarKey(`${month}-01`)
  return `${calendarNames[language].months[date.getMonth()]} ${date.getFullYear()}`
}
