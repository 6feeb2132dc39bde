import { current } from '@reduxjs/toolkit'
import { getCalendarKey } from '@/core/dates'
import type { Undo } from './showAtOnce'

/** A food log as the service stores it: every value beside its type. */
export type FoodLogEntry = {
  M: {
    notes?: { S: string }
    calendarKey?: { S: string }
    /** Seconds, in old logs milliseconds, as digits in a text. */
    ts?: { N: string }
    reactions?: { L: { S: string }[] }
    favourite?: { BOOL: boolean }
    tryAgain?: { BOOL: boolean }
  }
}

export type TrackedFood = {
  babyId: string
  foodId: string
  isFavourite?: boolean
  /** By log id. */
  logs: Record<string, FoodLogEntry>
}

export type LogChanges = {
  ts: number
  notes: string
  reactions: string[]
  calendarKey: string
  tryAgain?: boolean
}

const MILLISECONDS_DIGITS = 13

/** Gives every log its day; the oldest were stored with a time alone. Changes the list that it is given. */
export function transformLogsCalKey(foods: TrackedFood[]): TrackedFood[] {
  for (const { M: log } of foods.flatMap(({ logs }) => Object.values(logs))) {
    if (log.calendarKey || !log.ts) continue
    const { N: digits } = log.ts
    const seconds = digits.length === MILLISECONDS_DIGITS ? Number(digits) / 1000 : Number(digits)
    log.calendarKey = { S: getCalendarKey(new Date(seconds * 1000)) }
  }
  return foods
}

const logsOf = (foods: TrackedFood[], foodId: string) => foods.find((food) => food.foodId === foodId)?.logs

/** Both change a list of cached logs and give their undo. An edit shows only in fields that the stored log has. */
export function editCachedLog(
  foods: TrackedFood[],
  foodId: string,
  logId: string,
  { notes, reactions, tryAgain, calendarKey }: LogChanges,
): Undo<{ foods: TrackedFood[] }> | undefined {
  const log = logsOf(foods, foodId)?.[logId]
  if (!log) return undefined
  const before = current(log)
  if (log.M.notes?.S) log.M.notes.S = notes
  if (reactions.length) log.M.reactions = { L: reactions.map((S) => ({ S })) }
  if (log.M.tryAgain?.BOOL && tryAgain !== undefined) log.M.tryAgain.BOOL = tryAgain
  if (log.M.calendarKey?.S && calendarKey) log.M.calendarKey.S = calendarKey
  return (now) => {
    const logs = logsOf(now.foods, foodId)
    if (logs?.[logId]) logs[logId] = before
  }
}

export function removeCachedLog(
  foods: TrackedFood[],
  foodId: string,
  logId: string,
): Undo<{ foods: TrackedFood[] }> | undefined {
  const logs = logsOf(foods, foodId)
  const log = logs?.[logId]
  if (!log) return undefined
  const before = current(log)
  delete logs[logId]
  return (now) => {
    const logsNow = logsOf(now.foods, foodId)
    if (logsNow) logsNow[logId] = before
  }
}
