import { dayOfLog, secondsOfLog } from '../days'
import { readNotes } from './customFood'

/** A food log as the service stores it: every value beside its type. */
export type FoodLogEntry = {
  M: {
    notes?: { S: string }
    calendarKey?: { S: string }
    /** Seconds, in old logs milliseconds, as digits in a text. */
    ts?: { N?: string }
    reactions?: { L?: ({ S?: string } | null)[] }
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

/** One food eaten, as screens read it. */
export type FoodLog = {
  id: string
  foodId: string
  /** Set for a food that the parent typed in: all of these share one `foodId`. */
  customTitle?: string
  note: string
  calendarKey: string
  /** Unix seconds. */
  ts: number
  reactions: string[]
  tryAgain: boolean
}

function read(foodId: string, id: string, entry: FoodLogEntry): FoodLog {
  const { notes, calendarKey, reactions, tryAgain } = entry.M
  const ts = secondsOfLog(entry.M.ts?.N)
  return {
    id,
    foodId,
    ...readNotes(notes?.S),
    // The oldest logs were stored with a time alone.
    calendarKey: dayOfLog(calendarKey?.S, ts),
    ts,
    // One without a name is a reaction all the same.
    reactions: reactions?.L?.map((reaction) => reaction?.S ?? '') ?? [],
    tryAgain: tryAgain?.BOOL ?? false,
  }
}

const readBefore = new WeakMap<readonly TrackedFood[], readonly FoodLog[]>()

/** All logs, newest first. An answer is read once, however many screens ask. */
export function readFoodLogs(foods: readonly TrackedFood[]): readonly FoodLog[] {
  const known = readBefore.get(foods)
  if (known) return known
  const logs = foods
    .flatMap(({ foodId, logs }) => Object.entries(logs ?? {}).map(([id, entry]) => read(foodId, id, entry)))
    .sort((one, other) => other.ts - one.ts)
  readBefore.set(foods, logs)
  return logs
}
