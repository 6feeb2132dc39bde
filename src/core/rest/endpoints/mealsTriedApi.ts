import { apiSlice } from '../apiSlice'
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
  babyAllergies: string[]
}

export const mealsTriedApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMealsTried: build.query<MealsTried, { babyId: string }>({
      query: ({ babyId }) => path`/v3/meals-tried/${babyId}`,
      providesTags: ['MealsTried'],
    }),
  }),
})

export const { useGetMealsTriedQuery } = mealsTriedApi
