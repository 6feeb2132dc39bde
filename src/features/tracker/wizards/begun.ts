import { nanoid } from '@reduxjs/toolkit'
import { differenceInDays } from 'date-fns/differenceInDays'
import { startOfDay } from 'date-fns/startOfDay'
import { dateOfCalendarKey, getCalendarKey, getTsFromCalendarKey } from '@/model/days'

/** What every log begins with. It lives in memory until it is saved, or another one begins. */
export type BegunLog = {
  /** The same for each try to save it, and for no other log; empty as long as none has begun. */
  id: string
  /** Whose it is; the active baby's as long as none is named, which the older pages let a parent change until they save. */
  babyId: string | null
  /** "yyyy-MM-dd". */
  calendarKey: string | null
  /** Of the first attempt to save. A second one keeps it, or what was stored after all could not be told. */
  ts: number | null
  /** One of the same kind that was begun meanwhile, and made way when this one was refused. */
  waiting?: unknown
}

export const notBegun: BegunLog = { id: '', babyId: null, calendarKey: null, ts: null }

export const begun = (calendarKey: string, babyId: string | null): BegunLog => ({
  id: nanoid(),
  babyId,
  calendarKey,
  ts: null,
})

/** A day that was corrected is another moment. */
export const onDay = (calendarKey: string) => ({ calendarKey, ts: null })

/** A log as it is saved: whose, and when, is settled from then on. */
export function settled<Log extends BegunLog>(log: Log, activeBabyId: string) {
  const calendarKey = log.calendarKey ?? getCalendarKey()
  return {
    ...log,
    id: log.id || nanoid(),
    babyId: log.babyId ?? activeBabyId,
    calendarKey,
    ts: log.ts ?? getTsFromCalendarKey(calendarKey),
  }
}

export type Settled<Log extends BegunLog> = ReturnType<typeof settled<Log>>

/** Whole days from the beginning of today in UTC, which is how analytics has always counted them. */
export const daysFromToday = (calendarKey: string, now = new Date()): number =>
  differenceInDays(
    startOfDay(dateOfCalendarKey(calendarKey)),
    new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate())),
  )
