import type { AllergenFree } from '@/model/allergens'
import { apiSlice } from '../apiSlice'
import { path } from '../path'

export type TriedFood = {
  sys: { id: string }
  title: string
  attributes?: { allergenFree?: AllergenFree }
  featureImage?: { image?: { url?: string } } | null
  foodType?: string[]
  categories: { name: string }[]
  /** The allergen series that this food introduces. */
  series?: string | null
}

export type FoodsTried = {
  foodsByStages: { title: string; foods: TriedFood[] }[]
  foods: { foodsTriedCount: number; foodsTriedIds: string[] }
  babyAllergies: string[]
}

export const foodsTriedApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getFoodsTried: build.query<FoodsTried, { babyId: string }>({
      query: ({ babyId }) => path`/v3/foods-tried/${babyId}`,
      providesTags: ['FoodsTried'],
    }),
  }),
})

export const { useGetFoodsTriedQuery } = foodsTriedApi
