import { differenceInDays } from 'date-fns/differenceInDays'
import { startOfDay } from 'date-fns/startOfDay'
import { dateOfCalendarKey, getCalendarKey, getTsFromCalendarKey } from '@/model/days'

/** What every wizard begins with. It lives in memory until it is saved or left at its first list. */
export type ChosenDay = {
  /** "yyyy-MM-dd"; none as long as the wizard hasn't begun. */
  calendarKey: string | null
  /** Of the first attempt to save. A second one keeps it, or what was stored after all could not be told. */
  ts: number | null
  /** One of the same kind that was begun meanwhile, and made way when this one was refused. */
  waiting?: { babyId: string; log: unknown }
}

export const noDay: ChosenDay = { calendarKey: null, ts: null }

export const dayOf = (calendarKey: string): ChosenDay => ({ calendarKey, ts: null })

/** The day and the moment under which a wizard is saved now. */
export const momentOf = ({ calendarKey, ts }: ChosenDay) => {
  const day = calendarKey ?? getCalendarKey()
  return { calendarKey: day, ts: ts ?? getTsFromCalendarKey(day) }
}

/** Whole days from the beginning of today in UTC, which is how analytics has always counted them. */
export const daysFromToday = (calendarKey: string, now = new Date()): number =>
  differenceInDays(
    startOfDay(dateOfCalendarKey(calendarKey)),
    new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate())),
  )
