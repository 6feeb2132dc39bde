import type { FoodCard, FoodDetails, FoodDocument, PageFood } from '@/model/records'
import { transformSearchResults } from '@/model/records/foodCard'
import { apiSlice } from '../apiSlice'
import { path } from '../path'

const HOUR = 3600

export const searchApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getFood: build.query<Omit<PageFood, keyof FoodDetails> & FoodDetails, { id: string }>({
      query: ({ id }) => path`/v2/food/${id}`,
      transformResponse: async ({ data }: { data?: { pageFood?: PageFood | null } | null }) => {
        const pageFood = data?.pageFood
        if (!pageFood) throw new Error('The food has no page')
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
