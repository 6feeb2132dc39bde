import { GONE, inTurn, recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { getTsFromCalendarKey } from '@/model/days'
import { type EatenMeal, type FoodLog, readFoodLogs, readMealLogs, writeNotes } from '@/model/logs'

const { getLogsForBaby, editLog, deleteLog } = trackerApi.endpoints
const { getAllRecipeLogs, updateRecipeLog, deleteRecipeLog } = recipesApi.endpoints

export type Logged = FoodLog | EatenMeal

/** The service takes a log only whole, and the other parent may have changed it while its sheet was open. */
const anew = { forceRefetch: true, subscribe: false }

type Answer = PromiseLike<{ error?: unknown }>

export type LogChanges = { note?: string; reactions?: string[]; calendarKey?: string }

/** A log keeps its moment as long as it keeps its day. On another day it was at the same time. */
const momentOn = (calendarKey: string, { ts, calendarKey: storedDay }: FoodLog): number =>
  calendarKey === storedDay ? ts : getTsFromCalendarKey(calendarKey, new Date(ts * 1000))

/** Changes only what is named. Nothing is sent for a log that is gone by now. */
export function changeFoodLog(babyId: string, id: string, changes: LogChanges & { tryAgain?: boolean }): Answer {
  return inTurn(async () => {
    const { data, error } = await store.dispatch(getLogsForBaby.initiate(babyId, anew))
    if (error) return { error }
    const stored = readFoodLogs(data?.foods ?? []).find((log) => log.id === id)
    if (!stored) return { error: GONE }
    const { foodId, customTitle, note, reactions, calendarKey, tryAgain } = { ...stored, ...changes }
    const ts = momentOn(calendarKey, stored)
    const log = { notes: writeNotes({ customTitle, note }), reactions, ts, calendarKey, tryAgain }
    return store.dispatch(editLog.initiate({ babyId, foodId, trackerId: id, log }))
  })
}

/** The same for a meal. */
export function changeMealLog(babyId: string, id: string, { note, ...changes }: LogChanges): Answer {
  return inTurn(async () => {
    const { data, error } = await store.dispatch(getAllRecipeLogs.initiate(babyId, anew))
    if (error) return { error }
    const stored = readMealLogs(data?.recipes ?? []).find((log) => log.id === id)
    if (!stored) return { error: GONE }
    const { recipeId, notes, reactions, calendarKey } = { ...stored, ...changes }
    const log = { logId: id, notes: note ?? notes, reactions, calendarKey }
    return store.dispatch(updateRecipeLog.initiate({ babyId, recipeId, ...log }))
  })
}

const remove = (babyId: string, log: Logged): Answer =>
  'foodId' in log
    ? store.dispatch(deleteLog.initiate({ babyId, foodId: log.foodId, id: log.id }))
    : store.dispatch(deleteRecipeLog.initiate({ babyId, recipeId: log.recipeId, logId: log.id }))

/** Answers those that are still there, for another try. */
export async function deleteLogs<Log extends Logged>(babyId: string, logs: readonly Log[]): Promise<Log[]> {
  const answers = await Promise.all(logs.map((log) => remove(babyId, log)))
  return logs.filter((_, position) => answers[position]?.error)
}
