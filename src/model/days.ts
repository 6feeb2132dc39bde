import { formatISO } from 'date-fns/formatISO'

/** A local calendar day, "yyyy-MM-dd". Never made from UTC text, which is another day for half of the world. */
export const getCalendarKey = (date: Date = new Date()): string => formatISO(date, { representation: 'date' })

const LAST_SECOND = 99_999_999_999

/** The moment of a log in Unix seconds. Old ones have milliseconds. */
export function secondsOfLog(given: unknown): number {
  const ts = Number(given) || 0
  return ts > LAST_SECOND ? Math.floor(ts / 1000) : ts
}

/** The day that the service names for a log, or that of its moment where it names none that can be read. */
export const dayOfLog = (named: string | null | undefined, ts: number): string =>
  /^\d{4}-\d\d-\d\d/.exec(named ?? '')?.[0] ?? getCalendarKey(new Date(ts * 1000))

/** The day's noon: a date picker's value that no change of the clock moves to another day. */
export function dateOfCalendarKey(calendarKey: string): Date {
  const [year = 0, month = 1, day = 1] = calendarKey.split('-').map(Number)
  return new Date(year, month - 1, day, 12)
}

/** The chosen day at the wall-clock time of the call, in Unix seconds. */
export function getTsFromCalendarKey(calendarKey: string, now: Date = new Date()): number {
  const date = dateOfCalendarKey(calendarKey)
  date.setHours(now.getHours(), now.getMinutes(), now.getSeconds(), 0)
  return Math.floor(date.getTime() / 1000)
}
