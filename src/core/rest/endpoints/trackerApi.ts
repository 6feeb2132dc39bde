/*
 * Adds the reads and writes for a baby's food logs and day notes to the shared `apiSlice`, queries
 * first and then the mutations that also change those queries' cached answers. A write may carry
 * an `ifLost` lookup that searches what is stored for the data just sent, and ends by invalidating
 * tags through `onceSaved`, so that the queries providing them read again. Edits and deletions of
 * single logs reach the cached list through `showAtOnce`, new logs and the removal of a whole food
 * through `showOnceSaved`. Notes have no such cache update and rely on tags alone.
 */
import type { AllergenFree } from '@/model/allergens'
import type { MealLogs, TrackedFood } from '@/model/logs'
import type { FoodCard, FoodDocument } from '@/model/records'
import { transformSearchResults } from '@/model/records/foodCard'
import { apiSlice } from '../apiSlice'
import { count, fields, identity, list, type Read, sys, text } from '../gaps'
import { foundIn } from '../lost-answers/ifLost'
import { showAtOnce, showOnceSaved, takeOut, type Write } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved, TRACKED_TAGS } from '../tags'
import {
  type AddedReactions,
  addCachedLog,
  editCachedLog,
  findNewLog,
  type LogChanges,
  removeCachedLog,
  transformLogsCalKey,
} from './foodLogs'
import { foodsTriedApi } from './foodsTriedApi'
import { findWholeMeal, foodsOfNewMeal } from './mealLogs'
import { showPlannedMealEaten } from './mealPlanApi'

type OfBaby = { babyId: string }
type OfDay = OfBaby & { calendarKey: string }

/** One food of a batch. */
export type NewFoodLog = {
  babyId: string
  foodId: string
  notes: string
  reactions: string[]
  ts: number
  date?: string
  favourite: boolean
  tryAgain: boolean
  calendarKey: string
}

type NewLog = OfDay & {
  foodId: string
  notes?: string
  tryAgain?: boolean
  reactions?: string[]
  ts: number
  favourite?: boolean
}

/** What the service tells about a food that has just been logged. */
export type LoggedFood = {
  baby: { id: string }
  food: { id: string }
  log: { id: string }
  item: { id: string; title: string; attributes: { allergens: AllergenFree }; categories: { name: string }[] }
}

/** What is known of a food whose log was stored. An answer that was lost and found again tells its id alone. */
export type AnsweredFood = Pick<LoggedFood, 'food'> & { item?: Partial<LoggedFood['item']> }

/** A single logged food, with what the parent wrote about it. */
export type CreatedLog = Pick<LoggedFood, 'food'> & {
  log?: LoggedFood['log']
  /**
   * The log's `ts`, given again as `item.key`, so two logs with the same `ts` share a key.
   */
  key: number
  babyId: string
  item: Partial<LoggedFood['item']> & Omit<NewLog, 'babyId' | 'foodId' | 'ts'> & { key: number }
}

/** One meal of a batch; `id` is the recipe's. */
export type NewRecipeLog = { id: string; calendarKey: string; ts: number; notes?: string }

export type NoteLog = { noteId: string; notes: string; calendarKey: string; ts: number }

/** The service may tell less of a food, or nothing at all. */
export const readAnsweredFoods = list(fields({ food: sys })) as Read<(AnsweredFood & Stored)[]>

const readFoods = (given: unknown) => transformSearchResults(given as FoodDocument[])
const readNotes = list(fields({ noteId: identity, notes: text, calendarKey: text, ts: count }))

type Logs = {
  foods: TrackedFood[]
  /** The answer had no list: that doesn't say that nothing was logged. */
  isSilent?: boolean
}

/**
 * Injected apart from the mutations because their cache updates need `getLogsForBaby` as a value.
 * Taking it from `trackerApi` would make the type of that constant depend on itself.
 */
const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getLogsForBaby: build.query<Logs, string>({
      query: (babyId) => path`/v2/babies/${babyId}/logs`,
      // An empty list and a missing one must stay distinguishable: `foods: []` gets no `isSilent`
      // key, since spreading `false` adds nothing, while `foods: null` or no `foods` gets
      // `isSilent: true`.
      transformResponse: (answer: { foods?: TrackedFood[] | null }) => ({
        ...answer,
        foods: transformLogsCalKey(answer.foods),
        ...(!Array.isArray(answer.foods) && { isSilent: true }),
      }),
      providesTags: ['Tracked'],
    }),
    getAllergens: build.query<{ allergens: { label: string; items: FoodCard[] }[] }, void>({
      query: () => '/v2/food/allergens',
      transformResponse: fields({ allergens: list(fields({ label: text, items: readFoods })) }),
    }),
    getNoteLogs: build.query<{ notes: NoteLog[]; calendarKey: string }, OfDay>({
      query: ({ babyId, calendarKey }) => path`/v2/babies/${babyId}/log-note/${calendarKey}`,
      transformResponse: fields({ notes: readNotes, calendarKey: text }),
      providesTags: ['Tracked', 'Notes'],
    }),
    getNoteLogsByMonth: build.query<{ notes: NoteLog[]; yearMonth: string }, OfBaby & { yearMonth: string }>({
      // Provides 'Notes' alone, unlike the query for one day, so a write that invalidates only
      // 'Tracked' doesn't renew the month.
      query: ({ babyId, yearMonth }) => path`/v2/babies/${babyId}/log-note/month/${yearMonth}`,
      transformResponse: fields({ notes: readNotes, yearMonth: text }),
      providesTags: ['Notes'],
    }),
  }),
})

const { getLogsForBaby } = queries.endpoints

/** Without its id it is shown as soon as the logs are read again. */
type Stored = Partial<Pick<LoggedFood, 'log'>>

/** What a parent sees next, such as the tracker, shows a log as soon as the service has taken it. */
const showNewLogs = (write: Write, babyId: string, logs: readonly Omit<NewLog, 'babyId'>[]) =>
  showOnceSaved(write, getLogsForBaby, babyId, ({ foods }, answer: Stored | readonly Stored[]) => {
    // `createLog` answers with one object and `createLogs` with a list; flattening turns both into
    // a list.
    const stored = [answer].flat()
    // Answers are matched to the sent logs by position, so both lists must have the same order and
    // length. With 3 logs sent and 2 answered, nobody could tell which is which, and nothing is
    // added.
    if (stored.length !== logs.length) return
    for (const [index, { log }] of stored.entries()) {
      const sent = logs[index]
      // An answer without a log id is skipped on its own; the others of the batch are still added,
      // because the index keeps counting.
      if (sent && log?.id) addCachedLog(foods, babyId, log.id, sent)
    }
  })

/** What a baby ate, and the notes of its days. */
export const trackerApi = queries.injectEndpoints({
  endpoints: (build) => ({
    createLog: build.mutation<CreatedLog, NewLog>({
      query: ({ babyId, foodId, notes, tryAgain, reactions, calendarKey, ts }) => ({
        url: path`/babies/${babyId}/logs`,
        method: 'POST',
        body: { foodId, notes, tryAgain, reactions, calendarKey, ts },
        ifLost: foundIn(path`/v2/babies/${babyId}/logs`, (logs: Logs) =>
          findNewLog(logs, babyId, { foodId, notes, tryAgain, reactions, calendarKey, ts }),
        ),
      }),
      // The answer is completed from the argument, so the result has its food, baby and key even
      // if the service told nothing of them. `told` is what remains of the argument (notes,
      // reactions, day and so on) and is spread after `item`, so a field that was passed wins over
      // the service's.
      transformResponse: ({ log, item }: Partial<LoggedFood>, _meta, { babyId, foodId, ts, ...told }) => ({
        log,
        food: { id: foodId },
        babyId,
        key: ts,
        item: { ...item, ...told, key: ts },
      }),
      onQueryStarted: ({ babyId, ...log }, write) => showNewLogs(write, babyId, [log]),
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),
    createLogs: build.mutation<(AnsweredFood & Stored)[], OfBaby & { logs: NewFoodLog[] }>({
      query: ({ babyId, logs }) => ({
        url: path`/v2/babies/${babyId}/logs`,
        method: 'POST',
        body: { babyId, logs },
        ifLost: foundIn(path`/v2/babies/${babyId}/logs`, (stored: Logs) => {
          // A log that isn't found adds nothing to the list, which then falls short. Of 3 logs
          // with 2 found, the lengths differ and the result is undefined: a batch counts as stored
          // only as a whole.
          const found = logs.flatMap((log) => findNewLog(stored, babyId, log) ?? [])
          return found.length === logs.length ? found : undefined
        }),
      }),
      transformResponse: readAnsweredFoods,
      onQueryStarted: ({ babyId, logs }, write) => showNewLogs(write, babyId, logs),
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),
    editLog: build.mutation<unknown, OfBaby & { foodId: string; trackerId: string; log: LogChanges } & AddedReactions>({
      // An omitted `tryAgain` goes out as false, while the cached edit below gets `log` as it was
      // passed, with the field still undefined.
      query: ({ babyId, foodId, trackerId, log: { ts, notes, tryAgain = false, reactions, calendarKey } }) => ({
        url: path`/babies/${babyId}/logs/${foodId}/${trackerId}`,
        method: 'PUT',
        body: { ts, notes, tryAgain, reactions, calendarKey },
      }),
      onQueryStarted: ({ babyId, foodId, trackerId, log }, write) =>
        showAtOnce(write, getLogsForBaby, babyId, ({ foods }) => editCachedLog(foods, foodId, trackerId, log)),
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),
    deleteLog: build.mutation<unknown, OfBaby & { foodId: string; id: string }>({
      query: ({ babyId, foodId, id }) => ({
        url: path`/babies/${babyId}/logs/${foodId}/${id}`,
        method: 'DELETE',
        body: {},
      }),
      onQueryStarted: ({ babyId, foodId, id }, write) =>
        showAtOnce(write, getLogsForBaby, babyId, ({ foods }) => removeCachedLog(foods, foodId, id)),
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),
    /** All logs of a food. */
    deleteFood: build.mutation<unknown, OfBaby & { foodId: string }>({
      query: ({ babyId, foodId }) => ({ url: path`/v3/log/${babyId}/food/${foodId}`, method: 'DELETE' }),
      onQueryStarted({ babyId, foodId }, write) {
        showOnceSaved(
          write,
          getLogsForBaby,
          babyId,
          ({ foods }) => void takeOut(foods, (food) => food.foodId === foodId),
        )
        // The same food also stands in the list of foods tried, grouped by stage and identified by
        // `sys.id` rather than `foodId`. Each stage is searched, so the food goes from all of
        // them.
        showOnceSaved(write, foodsTriedApi.endpoints.getFoodsTried, babyId, ({ foodsByStages }) => {
          for (const { foods } of foodsByStages) takeOut(foods, ({ sys }) => sys.id === foodId)
        })
      },
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),

    /** `earlierLogIds` come from `sendMealLog`. */
    logRecipe: build.mutation<AnsweredFood[], OfBaby & { recipeId: string; earlierLogIds: readonly string[] }>({
      // `earlierLogIds` isn't sent. It serves only the lookup for a lost answer, together with the
      // baby and the recipe.
      query: ({ babyId, recipeId, earlierLogIds }) => ({
        url: path`/v2/babies/${babyId}/log-recipe`,
        method: 'POST',
        body: { recipeId },
        ifLost: foodsOfNewMeal(babyId, recipeId, earlierLogIds),
      }),
      transformResponse: readAnsweredFoods,
      onQueryStarted: ({ babyId, recipeId }, write) => showPlannedMealEaten(write, babyId, recipeId),
      invalidatesTags: onceSaved(TRACKED_TAGS),
    }),
    logRecipes: build.mutation<AnsweredFood[], OfBaby & { recipes: NewRecipeLog[] }>({
      query: ({ babyId, recipes }) => ({
        url: path`/v2/babies/${babyId}/log-recipes`,
        method: 'POST',
        body: { recipeIds: recipes },
        ifLost: foundIn(path`/v3/recipes/${babyId}/all-logs`, (logs: MealLogs) => {
          // `id` becomes `recipeId` for the search; the day, time and notes go along unchanged, so
          // the search has more than the recipe to tell meals apart.
          const found = recipes.map(({ id, ...meal }) => findWholeMeal(logs, { recipeId: id, ...meal }))
          // One missing meal makes the whole lookup undefined. Otherwise the meals' food ids are
          // joined into one flat list: meals with 2 and 3 foods give 5 entries, each with its
          // `food` alone and no log id.
          return found.every((log) => log !== undefined)
            ? found.flatMap(({ customFoodIds }) => customFoodIds.map((food) => ({ food })))
            : undefined
        }),
      }),
      transformResponse: readAnsweredFoods,
      invalidatesTags: onceSaved([...TRACKED_TAGS, 'Notes']),
    }),

    logNote: build.mutation<unknown, OfDay & { notes: string; ts: number }>({
      // Both `ts` and text must match for a stored note to count as this one, so another note of
      // the same day isn't mistaken for it. The day's notes pass through the same reader as in the
      // queries.
      query: ({ babyId, notes, ts, calendarKey }) => ({
        url: path`/v2/babies/${babyId}/log-note`,
        method: 'POST',
        body: { babyId, notes, ts, calendarKey },
        ifLost: foundIn(path`/v2/babies/${babyId}/log-note/${calendarKey}`, (day: { notes?: unknown }) =>
          readNotes(day.notes).find((note) => note.ts === ts && note.notes === notes),
        ),
      }),
      invalidatesTags: onceSaved(['Tracked', 'Notes']),
    }),
    editNote: build.mutation<unknown, OfDay & { notes: string; noteId: string }>({
      // The path names only the day; which of its notes is meant stands in the body, whereas
      // `deleteNote` has both in its path.
      query: ({ babyId, notes, noteId, calendarKey }) => ({
        url: path`/v2/babies/${babyId}/log-note/${calendarKey}`,
        method: 'PUT',
        body: { babyId, notes, noteId, calendarKey },
      }),
      invalidatesTags: onceSaved(['Tracked', 'Notes']),
    }),
    deleteNote: build.mutation<unknown, OfDay & { noteId: string }>({
      query: ({ babyId, calendarKey, noteId }) => ({
        url: path`/v2/babies/${babyId}/log-note/${calendarKey}/${noteId}`,
        method: 'DELETE',
      }),
      invalidatesTags: onceSaved(['Tracked', 'Notes']),
    }),
  }),
})

/**
 * The endpoints without a hook here are reached through `trackerApi.endpoints`, which includes the
 * queries injected above.
 */
export const { useGetLogsForBabyQuery, useGetAllergensQuery, useGetNoteLogsByMonthQuery, useDeleteFoodMutation } =
  trackerApi
