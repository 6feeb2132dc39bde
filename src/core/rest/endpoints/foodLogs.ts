import { current } from '@reduxjs/toolkit'
import { getCalendarKey, secondsOfLog } from '@/model/days'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { readFoodLogs, readNotes, type TrackedFood } from '@/model/logs'
import { fields, identity, list } from '../gaps'
import type { Undo } from '../optimistic/showAtOnce'

/** Of the reactions of a corrected log, those that this parent has added. The service isn't told. */
export type AddedReactions = { added: readonly string[] }

export type LogChanges = {
  ts: number
  notes: string
  reactions: string[]
  calendarKey: string
  tryAgain?: boolean
}

const readLogs = list(fields({ foodId: identity, logs: fields({}) }))

/** Gives every log its day; the oldest were stored with a time alone. Changes the logs that it is given. */
export function transformLogsCalKey(answer: unknown): TrackedFood[] {
  const foods = readLogs(answer) as TrackedFood[]
  for (const { logs } of foods) {
    for (const [id, entry] of Object.entries(logs)) {
      if (!entry.M) delete logs[id]
      else if (entry.M.ts?.N) entry.M.calendarKey ??= { S: getCalendarKey(new Date(secondsOfLog(entry.M.ts.N) * 1000)) }
    }
  }
  return foods
}

type NewLog = Omit<LogChanges, 'notes' | 'reactions'> & { foodId: string; notes?: string; reactions?: string[] }

type Told = { note: string; reactions: readonly string[] }

/**
 * Whether a log tells what was sent. The order in which reactions were ticked says nothing. `isOnly`: it was sent with no
 * other words before, so what it tells beyond that was added by the other parent.
 */
export const tellsWhatWasSent = (log: Told, sent: Told, isOnly: boolean): boolean =>
  sent.reactions.every((reaction) => log.reactions.includes(reaction)) &&
  (isOnly ? log.note.includes(sent.note) : log.note === sent.note && log.reactions.length === sent.reactions.length)

const logsOf = (foods: readonly TrackedFood[], foodId: string) => foods.find((food) => food.foodId === foodId)?.logs

/**
 * What the service answered to a new log, as far as the list of logs shows it. All that was sent tells it from others: a
 * log may have been sent before with less in it.
 */
export function findNewLog(
  { foods }: { foods: TrackedFood[] },
  babyId: string,
  { foodId, ts, notes = '', reactions = [], calendarKey, tryAgain = false }: NewLog,
  isOnly = true,
) {
  const sent = readNotes(notes)
  const found = readFoodLogs(foods).find(
    (log) =>
      log.foodId === foodId &&
      log.ts === ts &&
      log.calendarKey === calendarKey &&
      log.customTitle === sent.customTitle &&
      log.tryAgain === tryAgain &&
      tellsWhatWasSent(log, { note: sent.note, reactions }, isOnly),
  )
  return found && { baby: { id: babyId }, food: { id: foodId }, log: { id: found.id } }
}

/** The titles of the foods that the parent typed in, each once. They are all logged under one food. */
export function customFoodTitles(foods: readonly TrackedFood[]): string[] {
  const notes = Object.values(logsOf(foods, OTHER_FOOD_ID_CONTENTFUL) ?? {}).map(({ M }) => readNotes(M.notes?.S))
  return [...new Set(notes.flatMap(({ customTitle }) => customTitle ?? []))]
}

/** A log that the service has taken, as the list will show it. */
export function addCachedLog(
  foods: TrackedFood[],
  babyId: string,
  logId: string,
  { foodId, ts, notes = '', reactions = [], calendarKey, tryAgain = false }: NewLog,
): void {
  const M = {
    ts: { N: String(ts) },
    notes: { S: notes },
    reactions: { L: reactions.map((S) => ({ S })) },
    calendarKey: { S: calendarKey },
    tryAgain: { BOOL: tryAgain },
  }
  const logs = logsOf(foods, foodId)
  if (logs) logs[logId] ??= { M }
  else foods.push({ babyId, foodId, logs: { [logId]: { M } } })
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
