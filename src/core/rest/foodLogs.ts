import { current } from '@reduxjs/toolkit'
import { getCalendarKey } from '@/model/days'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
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

const logsOf = (foods: readonly TrackedFood[], foodId: string) => foods.find((food) => food.foodId === foodId)?.logs

/** Begins the notes of a food that the parent typed in: its title follows, then "#" and the parent's own note. */
const CUSTOM_FOOD = 'CUSTOM_FOOD#'

/** The titles of the foods that the parent typed in, each once. They are all logged under one food. */
export function customFoodTitles(foods: readonly TrackedFood[]): string[] {
  const notes = Object.values(logsOf(foods, OTHER_FOOD_ID_CONTENTFUL) ?? {}).map(({ M }) => M.notes?.S ?? '')
  const titles = notes.flatMap((text) => (text.startsWith(CUSTOM_FOOD) ? (text.split('#')[1] ?? []) : []))
  return [...new Set(titles)]
}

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
