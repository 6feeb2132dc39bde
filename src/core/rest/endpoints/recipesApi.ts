/*
 * Defines the endpoints for catalogue recipes, a baby's lists and favourites, and meal logs.
 * Queries are injected first, with readers that turn raw answers into the shapes the cache holds;
 * the mutations follow, and those for lists and favourites patch these cached answers before the
 * service has replied. Tags then tie each write to the queries it makes stale. Editing a list
 * differs from the other writes: it reads the stored lists anew and sends the whole list back, one
 * edit after the other.
 */
import { current } from '@reduxjs/toolkit'
import type { MealLogs } from '@/model/logs'
import type { RecipeCard } from '@/model/records'
import { withAllergens } from '@/model/records/recipeCard'
import { foodTitle, mealTitle } from '@/model/records/titles'
import { apiSlice } from '../apiSlice'
import { count, fields, identity, list, type Read, text, wholeList } from '../gaps'
import { inTurn } from '../inTurn'
import { GONE } from '../lost-answers/gone'
import { foundIn } from '../lost-answers/ifLost'
import { putIn, showAtOnce, showOnceSaved, takeOut } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved, TRACKED_TAGS } from '../tags'
import type { AddedReactions } from './foodLogs'
import { findMealLog, type NewMealLog } from './mealLogs'
import { changedList, type ListChanges, type RecipeList, readRecipeLists } from './recipeLists'

type OfBaby = { babyId: string }

/** A recipe of the catalogue, and where the older guided path and the weekly guide place it. */
export type CatalogueRecipe = RecipeCard & { isOrvanta?: boolean; fromMealPlan?: boolean; weekId?: string }

export type RecipeIdeasList = { id: string; name: string; recipesList: RecipeCard[] }

type OfMealLog = OfBaby & { recipeId: string; logId: string }
type MealLogChanges = OfMealLog & AddedReactions & { notes?: string; reactions: string[]; calendarKey?: string }

/**
 * Shared by the three meal log writes, because a meal that is logged, changed or deleted affects
 * more cached answers than the logs alone.
 */
const eaten = onceSaved([...TRACKED_TAGS, 'RecipeLogs', 'RecipesFavourites', 'Lists', 'Recipes'])

const picture = fields({ title: text, caption: text, sizes: fields({ md: text, lg: text, xl: text, square: text }) })
const card = fields({
  id: identity,
  objectID: text,
  url: text,
  title: mealTitle,
  order: count,
  categories: list(text),
  image: picture,
  allergens: wholeList(identity),
  foodsWithDetails: wholeList(fields({ title: foodTitle })),
}) as Read<CatalogueRecipe>
/**
 * The order matters: withAllergens is given the card as the reader leaves it, not the raw answer.
 */
const readCard: typeof card = (given) => withAllergens(card(given))
/**
 * Favourites arrive as wrapped ids, so [{ S: 'soup' }] ends up as ['soup'] once
 * getRecipeFavourites has unwrapped them.
 */
const readFavourites = list(fields({ S: identity }))
/** A food that was withdrawn since may have lost its title. */
const readMealLog = fields({ id: identity, customFoodIds: list(fields({ title: foodTitle })) })

const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAllRecipes: build.query<{ recipes: CatalogueRecipe[] }, void>({
      query: () => '/v2/recipes/all',
      transformResponse: fields({ recipes: list(readCard) }),
      providesTags: ['Recipes'],
    }),
    getIdeasLists: build.query<{ recipes: RecipeIdeasList[] }, void>({
      query: () => '/v2/recipes/ideas',
      transformResponse: fields({
        recipes: list(fields({ id: identity, name: text, recipesList: list(readCard) })),
      }),
      providesTags: ['IdeasLists'],
    }),
    getLists: build.query<RecipeList[], string>({
      query: (babyId) => path`/v2/recipes/${babyId}/lists`,
      transformResponse: readRecipeLists,
      providesTags: ['Lists'],
    }),
    getRecipeFavourites: build.query<string[], string>({
      query: (babyId) => path`/v2/recipes/${babyId}/favourites`,
      transformResponse: (answer) => readFavourites(answer).map(({ S }) => S),
      providesTags: ['RecipesFavourites'],
    }),
    getAllRecipeLogs: build.query<MealLogs, string>({
      query: (babyId) => path`/v3/recipes/${babyId}/all-logs`,
      transformResponse: fields({
        recipes: list(fields({ recipeId: identity, logs: list(readMealLog) })),
      }) as Read<MealLogs>,
      // A meal log names the foods that were eaten, and those can change on their own.
      providesTags: ['RecipeLogs', 'Tracked'],
    }),
  }),
})

/**
 * The mutations below name these endpoints when they patch the cache, which is why the queries are
 * injected in a step of their own.
 */
const { getLists, getRecipeFavourites } = queries.endpoints

/**
 * createList builds its provisional ids with this prefix and isListSaved recognises them by it, so
 * both must keep using the same one.
 */
const TEMPORARY = 'temp_'

/** False for a list that is still on its way to the service, which knows it by another id: nothing can be done with it yet. */
export const isListSaved = ({ listId }: Pick<RecipeList, 'listId'>): boolean => !listId.startsWith(TEMPORARY)

/** Recipes, a baby's lists and favourites of them, and the meals that were eaten. */
export const recipesApi = queries.injectEndpoints({
  endpoints: (build) => ({
    createList: build.mutation<Partial<RecipeList>, Omit<RecipeList, 'listId'>>({
      // If the answer is lost, the new list is looked for among the stored ones by title and
      // recipes. Both id arrays are compared as joined strings, so the order counts: soup,mash
      // doesn't match mash,soup.
      query: ({ babyId, listTitle, recipeIds }) => ({
        url: path`/v2/recipes/${babyId}/lists`,
        method: 'POST',
        body: { listTitle, recipeIds },
        ifLost: foundIn(
          path`/v2/recipes/${babyId}/lists`,
          (lists: unknown) =>
            readRecipeLists(lists).find(
              (list) => list.listTitle === listTitle && String(list.recipeIds) === String(recipeIds),
            ),
          ({ listId }: Partial<RecipeList>) => Boolean(listId),
        ),
      }),
      onQueryStarted: ({ babyId, listTitle, recipeIds }, write) => {
        // The service hasn't given out an id yet, so the entry gets one made from the current
        // time, which both callbacks below use to find it again.
        const list = { listId: `${TEMPORARY}${Date.now()}`, listTitle, recipeIds, babyId }
        const isList = ({ listId }: RecipeList) => listId === list.listId
        showAtOnce(write, getLists, babyId, (lists) => {
          // With a title that is already taken the cached lists stay as they are, though the
          // request still goes out.
          const isTitleTaken = lists.some((other) => other.listTitle === listTitle)
          return isTitleTaken ? undefined : putIn(lists, list, isList)
        })
        showOnceSaved(write, getLists, babyId, (lists, { listId }: Partial<RecipeList>) => {
          // Without an id in the answer there is nothing to swap in, so the provisional entry
          // stays until the lists are fetched again.
          if (!listId) return
          // The provisional entry has to go as the real one comes in, or the same list would be
          // shown twice under two ids.
          takeOut(lists, isList)
          putIn(lists, { ...list, listId }, (other) => other.listId === listId)
        })
      },
      invalidatesTags: onceSaved(['Lists']),
    }),
    editList: build.mutation<unknown, OfBaby & { listId: string } & ListChanges>({
      // The PUT replaces title and recipes as a whole, so each edit must start from what is
      // stored. Two quick edits that both read ['soup'] and add mash and toast would each
      // overwrite the other's recipe; inTurn lets the second read only after the first has
      // written.
      queryFn: ({ babyId, listId, ...changes }, _api, _options, ask) =>
        inTurn(async () => {
          const answer = await ask(path`/v2/recipes/${babyId}/lists`)
          // When the lists can't be read, the edit ends here, since a PUT without the stored
          // recipes would wipe them.
          if (answer.error) return { error: answer.error }
          const list = readRecipeLists(answer.data).find((other) => other.listId === listId)
          // Recipes to be removed from a missing list are gone already, so that counts as done;
          // adding or renaming fails. The mere presence of remove decides, even if it is empty or
          // comes together with add.
          if (!list) return changes.remove ? { data: {} } : { error: GONE }
          const url = path`/v2/recipes/${babyId}/lists/${listId}`
          // A position counts after the removals: ['soup', 'mash'] without soup and with toast
          // added at 0 is sent as ['toast', 'mash'].
          const { error } = await ask({ url, method: 'PUT', body: changedList(list, changes) })
          return error ? { error } : { data: {} }
        }),
      onQueryStarted: ({ babyId, listId, ...changes }, write) =>
        showAtOnce(write, getLists, babyId, (lists) => {
          const list = lists.find((other) => other.listId === listId)
          if (!list) return undefined
          // The list is an Immer draft that the next line changes, so a plain snapshot is needed
          // to keep the old values for undoing.
          const before = current(list)
          Object.assign(list, changedList(before, changes))
          // Undoing looks the list up again by id, because the cached lists may have been replaced
          // meanwhile. If it is no longer there, the snapshot goes into a throwaway object and
          // nothing changes.
          return (now) => {
            Object.assign(now.find((other) => other.listId === listId) ?? {}, before)
          }
        }),
      invalidatesTags: onceSaved(['Lists']),
    }),
    deleteList: build.mutation<unknown, OfBaby & { listId: string }>({
      query: ({ babyId, listId }) => ({ url: path`/v2/recipes/${babyId}/lists/${listId}`, method: 'DELETE' }),
      onQueryStarted: ({ babyId, listId }, write) =>
        showAtOnce(write, getLists, babyId, (lists) => takeOut(lists, (list) => list.listId === listId)),
      invalidatesTags: onceSaved(['Lists']),
    }),
    createRecipeFavourite: build.mutation<unknown, OfBaby & { recipeId: string }>({
      query: ({ babyId, recipeId }) => ({
        url: path`/v2/recipes/${babyId}/favourites`,
        method: 'POST',
        body: { recipeId },
        ifLost: 'repeat',
      }),
      // The cache holds bare ids, so a favourite is matched by comparing the strings themselves.
      onQueryStarted: ({ babyId, recipeId }, write) =>
        showAtOnce(write, getRecipeFavourites, babyId, (ids) => putIn(ids, recipeId, (id) => id === recipeId)),
      invalidatesTags: onceSaved(['RecipesFavourites']),
    }),
    deleteRecipeFavourite: build.mutation<unknown, OfBaby & { recipeId: string }>({
      query: ({ babyId, recipeId }) => ({
        url: path`/v2/recipes/${babyId}/favourites`,
        method: 'DELETE',
        body: { recipeId },
      }),
      onQueryStarted: ({ babyId, recipeId }, write) =>
        showAtOnce(write, getRecipeFavourites, babyId, (ids) => takeOut(ids, (id) => id === recipeId)),
      invalidatesTags: onceSaved(['RecipesFavourites']),
    }),
    logCustomizedRecipe: build.mutation<unknown, OfBaby & NewMealLog>({
      // The body without babyId serves twice: it is what gets posted, and what findMealLog
      // searches all logs for when the answer is lost.
      query: ({ babyId, ...body }) => ({
        url: path`/v3/recipes/${babyId}/log-customized`,
        method: 'POST',
        body,
        ifLost: foundIn(path`/v3/recipes/${babyId}/all-logs`, (logs: MealLogs) => findMealLog(logs, body)),
      }),
      invalidatesTags: eaten,
    }),
    updateRecipeLog: build.mutation<unknown, MealLogChanges>({
      // Notes or a calendarKey left undefined drop out of the JSON body, so the service isn't told
      // of them at all.
      query: ({ babyId, recipeId, logId, notes, reactions, calendarKey }) => ({
        url: path`/v3/recipes/${babyId}/${recipeId}/log`,
        method: 'PUT',
        body: { logId, notes, reactions, calendarKey },
      }),
      invalidatesTags: eaten,
    }),
    deleteRecipeLog: build.mutation<unknown, OfMealLog>({
      query: ({ babyId, recipeId, logId }) => ({
        url: path`/v3/recipes/${babyId}/${recipeId}/log`,
        method: 'DELETE',
        body: { logId },
      }),
      invalidatesTags: eaten,
    }),
  }),
})

export const {
  useGetAllRecipesQuery,
  useGetIdeasListsQuery,
  useGetListsQuery,
  useCreateListMutation,
  useEditListMutation,
  useDeleteListMutation,
  useGetRecipeFavouritesQuery,
  useCreateRecipeFavouriteMutation,
  useGetAllRecipeLogsQuery,
} = recipesApi
