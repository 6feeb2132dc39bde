import { store } from '@/core/store/access'
import type { AllergenFree } from '@/model/allergens'
import type { FoodCard, FoodDetails, FoodDocument, PageFood } from '@/model/records'
import { transformSearchResults } from '@/model/records/foodCard'
import { apiSlice } from '../apiSlice'
import { isGone } from '../lost-answers/gone'
import { path } from '../path'

const HOUR = 3600

const NO_PAGE = 'The food has no page'

export const searchApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getFood: build.query<Omit<PageFood, keyof FoodDetails> & FoodDetails, { id: string }>({
      query: ({ id }) => path`/v2/food/${id}`,
      transformResponse: async ({ data }: { data?: { pageFood?: PageFood | null } | null }) => {
        const pageFood = data?.pageFood
        if (!pageFood) throw new Error(NO_PAGE)
        // Turning formatted text into HTML takes a library that only a food's page needs.
        const { transformFood } = await import('@/model/records/foodPage')
        return { ...pageFood, ...transformFood(pageFood) }
      },
      providesTags: ['Food'],
    }),
    getFoodOfTheDay: build.query<FoodCard | undefined, void>({
      query: () => '/v2/food/food-of-the-day',
      transformResponse: ({ food }: { food?: FoodDocument | null }) => transformSearchResults([food])[0],
      providesTags: ['FoodOfTheDay'],
      keepUnusedDataFor: HOUR,
    }),
  }),
})

/** Whatever else goes wrong, also while the code loads that reads pages, says nothing of the food. */
const isWithoutPage = (error: object) => isGone(error) || ('message' in error && error.message === NO_PAGE)

/** What a food is free of by its page. Throws when there is no answer; a food without a page is one, too. */
export async function askAllergenFree(id: string): Promise<AllergenFree | undefined> {
  const { data, error } = await store.dispatch(searchApi.endpoints.getFood.initiate({ id }, { subscribe: false }))
  if (error && !isWithoutPage(error)) throw error
  return data?.attributes.allergens
}

export const { useGetFoodQuery, useGetFoodOfTheDayQuery } = searchApi
