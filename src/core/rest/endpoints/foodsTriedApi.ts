/*
 * Asks which foods a baby has tried and gives them twice: grouped by stage for display, and as a
 * flat list of ids with a count. The answer keeps its shape and only passes through a reader built
 * from the field helpers.
 */
import type { AllergenFree } from '@/model/allergens'
import { foodTitle } from '@/model/records/titles'
import { apiSlice } from '../apiSlice'
import { count, fields, identity, list, sys, text } from '../gaps'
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
}

/**
 * Names just the fields that TriedFood requires. Its optional ones, such as series and
 * featureImage, aren't listed, so a field that becomes required in the type needs an entry here as
 * well.
 */
const readFoodsTried = fields({
  foodsByStages: list(
    fields({
      title: text,
      foods: list(fields({ sys, title: foodTitle, categories: list(fields({ name: text })) })),
    }),
  ),
  foods: fields({ foodsTriedCount: count, foodsTriedIds: list(identity) }),
})

export const foodsTriedApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getFoodsTried: build.query<FoodsTried, { babyId: string }>({
      query: ({ babyId }) => path`/v3/foods-tried/${babyId}`,
      transformResponse: readFoodsTried,
      providesTags: ['FoodsTried'],
    }),
  }),
})

export const { useGetFoodsTriedQuery } = foodsTriedApi
