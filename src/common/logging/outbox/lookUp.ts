/*
 * Asks the service what it has of a log kept on the device, and from that tells whether the log is
 * stored, missing or can't be saved any more. A new log is looked up as a list of removals, one
 * for each part found, so the same lookup serves to count the parts and to delete them; a
 * correction is only compared with the log it changes. `sendAgain` looks first, then takes back an
 * earlier try whose answer got lost, and only then sends. The outcome reaches the store through
 * `markStored` or `logFound`.
 */
import { askNow, babiesApi, findMealLog, findNewLog, findWholeMeal, isGone, recipesApi, trackerApi } from '@/core/rest'
import { store } from '@/core/store'
import { type EatenMeal, type MealLogs, readFoodLogs, readMealLogs } from '@/model/logs'
import { isCorrected } from '../changeLogs'
import { storedFoodLogs } from '../storedFoodLogs'
import { itemsOf } from './items'
import { markStored } from './markStored'
import { logFound, type OutboxLog } from './slice'
import { type ArgsOf, type Write, type WriteName, writes } from './writes'

type Found = 'stored' | NonNullable<OutboxLog['found']>

const { getNoteLogs, deleteLog, deleteNote } = trackerApi.endpoints
const { getAllRecipeLogs, deleteRecipeLog } = recipesApi.endpoints

/**
 * Throws when there are no foods, so that a failed request can't pass for an empty list and have
 * the log sent once more.
 */
async function foodLogs(babyId: string) {
  const { foods, error } = await storedFoodLogs(babyId)
  if (!foods) throw error
  return { foods }
}
const mealLogs = (babyId: string) => store.dispatch(askNow(getAllRecipeLogs, babyId)).unwrap()
const notesOf = async ({ babyId, calendarKey }: { babyId: string; calendarKey: string }) =>
  (await store.dispatch(askNow(getNoteLogs, { babyId, calendarKey })).unwrap()).notes

/** Takes away again what is stored. */
type Removal = () => PromiseLike<{ error?: unknown }>

/**
 * The length of the answer tells how many of the logs were found. Nothing is deleted until a
 * removal is called.
 */
async function storedFoods(
  babyId: string,
  logs: readonly Parameters<typeof findNewLog>[2][],
  isOnly?: boolean,
): Promise<Removal[]> {
  const stored = await foodLogs(babyId)
  return logs.flatMap((log) => {
    const found = findNewLog(stored, babyId, log, isOnly)
    return found ? () => store.dispatch(deleteLog.initiate({ babyId, foodId: log.foodId, id: found.log.id })) : []
  })
}

async function storedMeals<Meal>(
  babyId: string,
  meals: readonly Meal[],
  find: (stored: MealLogs, meal: Meal) => EatenMeal | undefined,
): Promise<Removal[]> {
  const stored = await mealLogs(babyId)
  return meals.flatMap((meal) => {
    const found = find(stored, meal)
    if (!found) return []
    const { recipeId, id: logId } = found
    return () => store.dispatch(deleteRecipeLog.initiate({ babyId, recipeId, logId }))
  })
}

type Correction = 'editNote' | 'changeFoodLog' | 'changeMealLog'
/**
 * A write added to `writes` counts as a new log unless `Correction` names it, and `storedParts`
 * doesn't compile until it has an entry for it.
 */
type NewLog = Exclude<WriteName, Correction>

/** What of a new log the service has; `isOnly` when it was never sent with other words. */
const storedParts: { [Name in NewLog]: (args: ArgsOf<Name>, isOnly?: boolean) => Promise<Removal[]> } = {
  createLog: (log, isOnly) => storedFoods(log.babyId, [log], isOnly),
  createLogs: ({ babyId, logs }, isOnly) => storedFoods(babyId, logs, isOnly),
  logCustomizedRecipe: ({ babyId, ...log }, isOnly) =>
    storedMeals(babyId, [log], (stored, meal) => findMealLog(stored, meal, isOnly)),
  logRecipes: ({ babyId, recipes }) =>
    storedMeals(babyId, recipes, (stored, { id, ...meal }) => findWholeMeal(stored, { recipeId: id, ...meal })),
  async logNote({ notes, ts, ...day }) {
    const found = (await notesOf(day)).find((note) => note.ts === ts && note.notes === notes)
    return found ? [() => store.dispatch(deleteNote.initiate({ ...day, noteId: found.noteId }))] : []
  },
}

/**
 * Missing means that the log is there without the correction, which can still be sent; gone means
 * that nothing is left to correct.
 */
const correctedIf = (isDone: boolean, log: object | undefined): Found => (isDone ? 'stored' : log ? 'missing' : 'gone')

/** Whether the service has a correction. */
const corrected: { [Name in Correction]: (args: ArgsOf<Name>) => Promise<Found> } = {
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

const isCorrection = (write: WriteName): write is Correction => write in corrected

/** The tables pair each write with its own arguments. */
type Look<Answer> = (args: Write['args'], isOnly?: boolean) => Promise<Answer>

/** Whether two writes send the same words. */
export const isSame = (some: Write['args'], others: Write['args']): boolean =>
  JSON.stringify(some) === JSON.stringify(others)

async function lookFor(kept: OutboxLog): Promise<Found> {
  const { write, args, unanswered } = kept
  const babies = await store.dispatch(askNow(babiesApi.endpoints.getBabiesData, undefined)).unwrap()
  // This stands outside the `try`, so a failed request for the babies is thrown and never read as
  // gone.
  if (!babies.some(({ id }) => id === args.babyId)) return 'gone'
  try {
    if (isCorrection(write)) return await (corrected[write] as Look<Found>)(args)
    const isOnly = !unanswered || isSame(unanswered.args, args)
    const stored = await (storedParts[write] as Look<Removal[]>)(args, isOnly)
    // Both sides count parts: of three foods in `createLogs` with two found, 2 is not 3, and the
    // whole log is missing.
    return stored.length === itemsOf(kept).length ? 'stored' : 'missing'
  } catch (error) {
    if (isGone(error)) return 'gone'
    throw error
  }
}

/** Looks whether the service has a log by now, and notes what it finds. Fails when nobody can tell. */
export async function lookAgain(kept: OutboxLog): Promise<Found> {
  const found = await lookFor(kept)
  if (found !== 'stored') {
    store.dispatch(logFound({ id: kept.id, found }))
    return found
  }
  // The log may have arrived at any time up to this look, so the time is given here: the default
  // could be the earlier moment in `openReactions.saved`.
  markStored(kept, Date.now())
  // What is shown may be from before.
  store.dispatch(trackerApi.util.invalidateTags(['Tracked']))
  return found
}

/**
 * For a log that is sent with other words than before, when the answer got lost: had the first one arrived, both would
 * stand there. Fails when nobody can tell.
 */
export async function takeBack({ write, args }: Write): Promise<void> {
  // A correction changes a log that was there before, so there is nothing of its own to delete.
  if (isCorrection(write)) return
  for (const remove of await (storedParts[write] as Look<Removal[]>)(args, false)) {
    const { error } = await remove()
    // The first failure ends the loop and reaches the caller, which then doesn't send.
    if (error) throw error
  }
}

async function makeWay(kept: OutboxLog): Promise<Found> {
  const found = await lookAgain(kept)
  // This also clears what arrived in part: with two of three foods stored, both are deleted before
  // all three are sent again.
  if (found === 'missing' && kept.unanswered) await takeBack(kept.unanswered)
  return found
}

/** Sends what the service doesn't have; nothing as long as nobody can tell. */
export async function sendAgain(kept: OutboxLog): Promise<Found> {
  // A failed look or removal becomes undefined and is answered as missing, without sending.
  const found = await makeWay(kept).catch(() => undefined)
  if (found !== 'missing') return found ?? 'missing'
  const send = writes[kept.write] as (args: OutboxLog['args']) => PromiseLike<{ error?: unknown }>
  const { error } = await send(kept.args)
  // After any other error the log stays in the outbox for another try.
  if (error && !isGone(error)) return 'missing'
  if (error) store.dispatch(logFound({ id: kept.id, found: 'gone' }))
  else markStored(kept)
  return error ? 'gone' : 'stored'
}
