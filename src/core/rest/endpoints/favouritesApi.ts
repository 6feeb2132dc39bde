/*
 * Keeps a baby's favourite foods in two cached answers: one with bare food ids, one with the cards
 * that a list shows. A write sends only the food's id but takes the whole food, because the card
 * has to be put into the second answer before the service has replied. Both answers are changed in
 * one step and carry their own tags, which a write names together.
 */
import type { KnownFood } from '@/model/foods'
import type { FoodDocument } from '@/model/records'
import { transformSearchResults } from '@/model/records/foodCard'
import { apiSlice } from '../apiSlice'
import { fields, identity, list } from '../gaps'
import { type Change, inside, putIn, showAtOnce, takeOut, type Write } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved } from '../tags'

type Mark = { foodId: string }
type FavouriteChange = { babyId: string; food: KnownFood }

const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Which foods are favourites. */
    getFavourites: build.query<{ foods: Mark[] }, string>({
      query: (babyId) => path`/v2/babies/${babyId}/favourites`,
      transformResponse: fields({ foods: list(fields({ foodId: identity })) }),
      providesTags: ['Favourites'],
    }),
    /** The same with what a list shows of each food. */
    getFavouritesFoods: build.query<{ foods: KnownFood[] }, string>({
      query: (babyId) => `${path`/v2/babies/${babyId}/favourites`}?includeAlgoliaData=true`,
      // The spread comes first so that the converted foods replace the raw ones while other fields
      // of the answer stay. The foods may be missing or null here, and are handed on as they are.
      transformResponse: (answer: { foods?: FoodDocument[] | null }) => ({
        ...answer,
        foods: transformSearchResults(answer.foods),
      }),
      providesTags: ['FavouritesFoods'],
    }),
  }),
})

/** Both answers change together. */
function showInBoth(babyId: string, write: Write, marks: Change<Mark[]>, cards: Change<KnownFood[]>) {
  // Taken from the queries injected above, so this helper doesn't depend on the mutations that
  // call it.
  const { getFavourites, getFavouritesFoods } = queries.endpoints
  // The cached answer is an object, so inside aims the change at the list under its foods field.
  showAtOnce(write, getFavourites, babyId, inside('foods', marks))
  showAtOnce(write, getFavouritesFoods, babyId, inside('foods', cards))
}

const saved = onceSaved(['Favourites', 'FavouritesFoods'])

/** A baby's favourite foods. */
export const favouritesApi = queries.injectEndpoints({
  endpoints: (build) => ({
    createFavourite: build.mutation<unknown, FavouriteChange>({
      query: ({ babyId, food }) => ({
        url: path`/v2/babies/${babyId}/favourites`,
        method: 'POST',
        body: { foodId: food.id },
        ifLost: 'repeat',
      }),
      // A mark knows its food as foodId and a card as id, hence two comparisons with the same
      // food.id. The card goes in as a shallow copy, so the cached object isn't the one that the
      // caller holds.
      onQueryStarted: ({ babyId, food }, write) =>
        showInBoth(
          babyId,
          write,
          (marks) => putIn(marks, { foodId: food.id }, ({ foodId }) => foodId === food.id),
          (cards) => putIn(cards, { ...food }, ({ id }) => id === food.id),
        ),
      invalidatesTags: saved,
    }),
    deleteFavourite: build.mutation<unknown, FavouriteChange>({
      // Unlike a food bookmark, which is deleted by its address, a favourite is named in the body
      // of the DELETE.
      query: ({ babyId, food }) => ({
        url: path`/v2/babies/${babyId}/favourites`,
        method: 'DELETE',
        body: { foodId: food.id },
      }),
      onQueryStarted: ({ babyId, food }, write) =>
        showInBoth(
          babyId,
          write,
          (marks) => takeOut(marks, ({ foodId }) => foodId === food.id),
          (cards) => takeOut(cards, ({ id }) => id === food.id),
        ),
      invalidatesTags: saved,
    }),
  }),
})

export const { useGetFavouritesFoodsQuery, useCreateFavouriteMutation, useDeleteFavouriteMutation } = favouritesApi
