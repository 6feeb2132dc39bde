/*
 * Fetches the meals a baby has tried, grouped by stage and summed up as a count with ids, through
 * one cached query whose answer is read field by field first.
 */
import { mealTitle } from '@/model/records/titles'
import { apiSlice } from '../apiSlice'
import { count, fields, identity, list, sys, text } from '../gaps'
import { path } from '../path'

export type TriedMeal = {
  sys: { id: string }
  title: string
  subtitle?: string
  featureImage?: { image?: { url?: string } } | null
  series?: string | null
}

export type MealsTried = {
  mealsByStages: { title: string; recipes: TriedMeal[] }[]
  meals: { recipesTriedCount: number; recipesTriedIds: string[] }
}

/**
 * Stage titles are read as plain text, but recipe titles go through mealTitle, so the two can
 * differ in how they treat the same input.
 */
const readMealsTried = fields({
  mealsByStages: list(fields({ title: text, recipes: list(fields({ sys, title: mealTitle })) })),
  meals: fields({ recipesTriedCount: count, recipesTriedIds: list(identity) }),
})

export const mealsTriedApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMealsTried: build.query<MealsTried, { babyId: string }>({
      query: ({ babyId }) => path`/v3/meals-tried/${babyId}`,
      transformResponse: readMealsTried,
      providesTags: ['MealsTried'],
    }),
  }),
})

export const { useGetMealsTriedQuery } = mealsTriedApi
