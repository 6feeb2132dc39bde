/*
 * Reads the foods and recipes bookmarked for a baby and writes changes to them. Both queries end
 * up as plain lists of ids, so the same two small changes, add and remove, serve foods and recipes
 * alike. A write alters the cached list through showAtOnce while its request is on the way, and
 * its tags have the lists read again afterwards.
 */
import { apiSlice } from '../apiSlice'
import { fields, identity, list } from '../gaps'
import { putIn, showAtOnce, takeOut } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved } from '../tags'

type OfBaby = { babyId: string }
type FoodBookmark = OfBaby & {
  foodId: string
  /** The food's title; the service doesn't get it. */
  titleForAnalytics?: string
}

const readRecipes = fields({ recipeIds: list(identity) })

/**
 * The queries are injected first, because the mutations below need their finished endpoints to say
 * which cached list they change.
 */
const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBookmarksForBaby: build.query<string[], string>({
      query: (babyId) => path`/babies/${babyId}/bookmarks`,
      transformResponse: list(identity),
      providesTags: ['Bookmarks'],
    }),
    getRecipeBookmarksForBaby: build.query<string[], string>({
      query: (babyId) => path`/v3/babies/${babyId}/recipe-bookmarks`,
      // Recipes come wrapped in an object, foods as a bare list. Unwrapping them here is what lets
      // add and remove work on both.
      transformResponse: (answer) => readRecipes(answer).recipeIds,
      providesTags: ['Bookmarks'],
    }),
  }),
})

const { getBookmarksForBaby, getRecipeBookmarksForBaby } = queries.endpoints

const add = (id: string) => (ids: string[]) => putIn(ids, id, (other) => other === id)
const remove = (id: string) => (ids: string[]) => takeOut(ids, (other) => other === id)

/**
 * Both lists carry this one tag, so a saved food bookmark has the recipe list read again too.
 */
const saved = onceSaved(['Bookmarks'])

/** The foods and recipes that a baby is to try later. */
export const bookmarksApi = queries.injectEndpoints({
  endpoints: (build) => ({
    createBookmark: build.mutation<unknown, FoodBookmark>({
      query: ({ babyId, foodId }) => ({
        url: path`/babies/${babyId}/bookmarks`,
        method: 'POST',
        body: { foodId },
        ifLost: 'repeat',
      }),
      // The last argument but one must be the argument of the query, here the bare babyId, since
      // that is the key of the cached list.
      onQueryStarted: ({ babyId, foodId }, write) => showAtOnce(write, getBookmarksForBaby, babyId, add(foodId)),
      invalidatesTags: saved,
    }),
    deleteBookmark: build.mutation<unknown, FoodBookmark>({
      query: ({ babyId, foodId }) => ({ url: path`/babies/${babyId}/bookmarks/${foodId}`, method: 'DELETE' }),
      onQueryStarted: ({ babyId, foodId }, write) => showAtOnce(write, getBookmarksForBaby, babyId, remove(foodId)),
      invalidatesTags: saved,
    }),
    updateRecipeBookmark: build.mutation<unknown, OfBaby & { recipeId: string; isBookmark: boolean }>({
      query: ({ babyId, recipeId, isBookmark }) => ({
        url: path`/v3/babies/${babyId}/recipe-bookmark/${recipeId}`,
        method: 'POST',
        body: { isBookmark },
        ifLost: 'repeat',
      }),
      // One address both sets and clears a recipe bookmark; isBookmark goes into the body and also
      // picks the change shown.
      onQueryStarted: ({ babyId, recipeId, isBookmark }, write) =>
        showAtOnce(write, getRecipeBookmarksForBaby, babyId, (isBookmark ? add : remove)(recipeId)),
      invalidatesTags: saved,
    }),
  }),
})

export const {
  useGetBookmarksForBabyQuery,
  useCreateBookmarkMutation,
  useDeleteBookmarkMutation,
  useGetRecipeBookmarksForBabyQuery,
  useUpdateRecipeBookmarkMutation,
} = bookmarksApi
