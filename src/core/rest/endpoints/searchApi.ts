import type { FoodCard, FoodDetails, FoodDocument, PageFood } from '@/model/records'
import { transformSearchResults } from '@/model/records/foodCard'
import { apiSlice } from '../apiSlice'
import { isRefusal } from '../lost-answers/sendOnce'
import { path } from '../path'

const HOUR = 3600

const NO_PAGE = 'The food has no page'

/** Whatever else goes wrong, also while the code loads that reads pages, says nothing of the food. */
export const isWithoutPage = (error: unknown): boolean =>
  isRefusal(error) || (error as { message?: unknown } | undefined)?.message === NO_PAGE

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

export const { useGetFoodQuery, useGetFoodOfTheDayQuery } = searchApi
