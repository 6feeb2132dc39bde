import { askNow, GONE, inTurn, recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { getTsFromCalendarKey } from '@/model/days'
import { type EatenMeal, type FoodLog, readFoodLogs, readMealLogs, writeNotes } from '@/model/logs'
import { merged } from '@/model/merged'
import type { Outcome } from '@/ui'
import { judgedFirst } from '../reactions/open/judgedFirst'
import { storedFoodLogs } from './storedFoodLogs'

const { editLog, deleteLog } = trackerApi.endpoints
const { getAllRecipeLogs, updateRecipeLog, deleteRecipeLog } = recipesApi.endpoints

export type Logged = FoodLog | EatenMeal
type Seen = Pick<Logged, 'id' | 'reactions'>

type Answer = PromiseLike<{ error?: unknown }>

/** `reactions` are all that the parent wants to see there. */
export type LogChanges = { note?: string; reactions?: string[]; calendarKey?: string }

/** A log keeps its moment as long as it keeps its day. On another day it was at the same time. */
const momentOn = (calendarKey: string, { ts, calendarKey: storedDay }: FoodLog): number =>
  calendarKey === storedDay ? ts : getTsFromCalendarKey(calendarKey, new Date(ts * 1000))

/** Of a log that the other parent has deleted, nothing is left to take away; what was to be added is not saved. */
const ofMissing = ({ note, reactions = [], calendarKey }: LogChanges): { error?: unknown } =>
  note || reactions.length > 0 || calendarKey ? { error: GONE } : {}

/** Whether a log stands as the parent wants it. Nothing is left to do about one that is gone if nothing was to be added. */
export function isCorrected(stored: Logged | undefined, seen: Seen, changes: LogChanges & { tryAgain?: boolean }) {
  if (!stored) return !ofMissing(changes).error
  const now = 'foodId' in stored ? stored : { ...stored, note: stored.notes, tryAgain: undefined }
  const wanted = { note: now.note, calendarKey: now.calendarKey, tryAgain: now.tryAgain, ...changes }
  const isSame = (['note', 'calendarKey', 'tryAgain'] as const).every((field) => wanted[field] === now[field])
  return isSame && String(reactionsOf(stored, seen, changes)) === String(stored.reactions)
}

/** The reactions to be stored: the other parent may have added one to those that this one saw. */
const reactionsOf = (stored: Logged, seen: Seen, { reactions = seen.reactions }: LogChanges) =>
  merged(stored.reactions, seen.reactions, reactions)

/** What this parent adds, and is asked about. */
const addedTo = ({ reactions: before }: Seen, { reactions = [] }: LogChanges) =>
  reactions.filter((reaction) => !before.includes(reaction))

/**
 * Changes only what is named of the log that the parent saw: the service takes a log only whole, and the other parent may
 * have changed it while its sheet was open.
 */
export function changeFoodLog(babyId: string, seen: Seen, changes: LogChanges & { tryAgain?: boolean }): Answer {
  return inTurn(async () => {
    const { foods, error } = await storedFoodLogs(babyId)
    if (!foods) return { error }
    const stored = readFoodLogs(foods).find(({ id }) => id === seen.id)
    if (!stored) return ofMissing(changes)
    const { foodId, customTitle, note, calendarKey, tryAgain } = { ...stored, ...changes }
    const reactions = reactionsOf(stored, seen, changes)
    const ts = momentOn(calendarKey, stored)
    const log = { notes: writeNotes({ customTitle, note }), reactions, ts, calendarKey, tryAgain }
    return store.dispatch(editLog.initiate({ babyId, foodId, trackerId: seen.id, log, added: addedTo(seen, changes) }))
  })
}

/** The same for a meal. */
export function changeMealLog(babyId: string, seen: Seen, changes: LogChanges): Answer {
  return inTurn(async () => {
    const { data, error } = await store.dispatch(askNow(getAllRecipeLogs, babyId))
    if (error) return { error }
    const stored = readMealLogs(data.recipes).find(({ id }) => id === seen.id)
    if (!stored) return ofMissing(changes)
    const { recipeId, notes, note = notes, calendarKey } = { ...stored, ...changes }
    const log = { logId: seen.id, notes: note, reactions: reactionsOf(stored, seen, changes), calendarKey }
    return store.dispatch(updateRecipeLog.initiate({ babyId, recipeId, ...log, added: addedTo(seen, changes) }))
  })
}

const remove = (babyId: string, log: Logged): Answer =>
  'foodId' in log
    ? store.dispatch(deleteLog.initiate({ babyId, foodId: log.foodId, id: log.id }))
    : store.dispatch(deleteRecipeLog.initiate({ babyId, recipeId: log.recipeId, logId: log.id }))

const clockTimeOf = ({ ts }: { ts: number }): string => new Date(ts * 1000).toTimeString().slice(0, 8)

/** Meals don't say which food logs go along with them. One that was moved to another day has kept its time. */
const goesWith = (log: Logged, food: FoodLog): boolean =>
  'foodId' in log
    ? log.id === food.id
    : clockTimeOf(log) === clockTimeOf(food) && log.customFoodIds.some(({ id }) => id === food.foodId)

/** What is `left` is still there, for another try. */
export async function deleteLogs<Log extends Logged>(
  babyId: string,
  logs: readonly Log[],
): Promise<{ outcome: Outcome; left: readonly Log[] }> {
  const isJudged = await judgedFirst(babyId, (stored) => logs.some((log) => goesWith(log, stored)))
  if (isJudged !== true) return { outcome: isJudged, left: logs }
  const answers = await Promise.all(logs.map((log) => remove(babyId, log)))
  const left = logs.filter((_, position) => answers[position]?.error)
  return { outcome: left.length === 0, left }
}
