/*
 * Finds out whether a kept write has reached the service, and sends it again only if it hasn't. A
 * lookup first makes sure that the baby still exists, then hands the arguments to the look for
 * that kind of write, and the answer is settled in the store: what is stored is let go, the rest
 * is marked with what was found. Sending again takes this same path first, so that what arrived
 * before the app ended isn't sent twice.
 */
import { babiesApi, findMealLog, findNewLog, isGone, recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { readFoodLogs, readMealLogs } from '@/model/logs'
import { isCorrected } from '../changeLogs'
import { type Kept, logFound, logsLetGo } from './slice'
import { type ArgsOf, type WriteName, writes } from './writes'

type Found = 'stored' | NonNullable<Kept['found']>

/**
 * A cached answer may be older than the write in question, so each look asks the service anew. No
 * component stands behind these calls to unsubscribe, hence no subscription.
 */
const anew = { forceRefetch: true, subscribe: false }

const foodLogs = (babyId: string) => store.dispatch(trackerApi.endpoints.getLogsForBaby.initiate(babyId, anew)).unwrap()
const mealLogs = (babyId: string) =>
  store.dispatch(recipesApi.endpoints.getAllRecipeLogs.initiate(babyId, anew)).unwrap()
const notesOf = async ({ babyId, calendarKey }: { babyId: string; calendarKey: string }) =>
  (await store.dispatch(trackerApi.endpoints.getNoteLogs.initiate({ babyId, calendarKey }, anew)).unwrap()).notes

const storedIf = (isStored: boolean): Found => (isStored ? 'stored' : 'missing')
/**
 * The order matters: a deleted log from which something was only to be taken away counts as done,
 * though there is no log. If a note was to be added to it, the answer is 'gone'.
 */
const correctedIf = (isDone: boolean, log: object | undefined): Found => (isDone ? 'stored' : log ? 'missing' : 'gone')

/** How to tell whether the service has what may have been sent before the app ended. */
const looks: { [Name in WriteName]: (args: ArgsOf<Name>) => Promise<Found> } = {
  async createLog(log) {
    return storedIf(findNewLog(await foodLogs(log.babyId), log.babyId, log) !== undefined)
  },
  async createLogs({ babyId, logs }) {
    const stored = await foodLogs(babyId)
    return storedIf(logs.every((log) => findNewLog(stored, babyId, log)))
  },
  async logCustomizedRecipe({ babyId, ...meal }) {
    return storedIf(findMealLog(await mealLogs(babyId), meal) !== undefined)
  },
  async logRecipes({ babyId, recipes }) {
    const stored = await mealLogs(babyId)
    return storedIf(recipes.every(({ id, ...meal }) => findMealLog(stored, { recipeId: id, ...meal })))
  },
  // Text and moment must both match, since the same words at another time are another note.
  async logNote({ notes, ts, ...day }) {
    return storedIf((await notesOf(day)).some((note) => note.ts === ts && note.notes === notes))
  },
  async editNote({ notes, noteId, ...day }) {
    const note = (await notesOf(day)).find((one) => one.noteId === noteId)
    return correctedIf(note?.notes === notes, note)
  },
  async changeFoodLog({ babyId, seen, changes }) {
    const log = readFoodLogs((await foodLogs(babyId)).foods).find(({ id }) => id === seen.id)
    return correctedIf(isCorrected(log, seen, changes), log)
  },
  async changeMealLog({ babyId, seen, changes }) {
    const log = readMealLogs((await mealLogs(babyId)).recipes).find(({ id }) => id === seen.id)
    return correctedIf(isCorrected(log, seen, changes), log)
  },
}

/**
 * Rejects on any failure other than "gone", such as a lost connection, so that no guess gets into
 * the store.
 */
async function lookFor({ write, args }: Kept): Promise<Found> {
  const babies = await store.dispatch(babiesApi.endpoints.getBabiesData.initiate(undefined, anew)).unwrap()
  if (!babies.some(({ id }) => id === args.babyId)) return 'gone'
  const look = looks[write] as (asked: typeof args) => Promise<Found>
  return look(args).catch((error: unknown) => {
    if (isGone(error)) return 'gone'
    throw error
  })
}

function settle({ id }: Kept, found: Found): Found {
  store.dispatch(found === 'stored' ? logsLetGo([id]) : logFound({ id, found }))
  return found
}

/** Lets go of what turns out to be stored. Fails when nobody can tell. */
export const lookAgain = async (kept: Kept): Promise<Found> => settle(kept, await lookFor(kept))

/** Sends what the service doesn't have; nothing as long as nobody can tell. */
export async function sendAgain(kept: Kept): Promise<Found> {
  // A failed look becomes undefined and ends as 'missing' without a send. Only a 'missing' that
  // the service has just confirmed goes on to the send below.
  const found = await lookAgain(kept).catch(() => undefined)
  if (found !== 'missing') return found ?? 'missing'
  const send = writes[kept.write] as (args: Kept['args']) => PromiseLike<{ error?: unknown }>
  const { error } = await send(kept.args)
  if (!error) return settle(kept, 'stored')
  // After any other error the entry stays as the look left it, ready for another try.
  return isGone(error) ? settle(kept, 'gone') : 'missing'
}
