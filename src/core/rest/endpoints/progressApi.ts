/*
 * Adds a single query to the shared API slice that fetches a baby's progress by its id. The raw
 * answer goes through readProgress before it reaches the cache, so components get the BabyProgress
 * shape. The result carries the Progress tag, which writes can invalidate to have it fetched
 * again.
 */
import { apiSlice } from '../apiSlice'
import { count, fields, identity, list, optional, text } from '../gaps'
import { path } from '../path'

/** How far a baby has come with one stage of the guided path. */
type StageProgress = {
  id: string
  title: string
  shortDescription: string
  totalFoods: number
  foodsTried: number
  isOnlyAllergen?: boolean
  progress: number
}

export type BabyProgress = {
  foodsTried: number
  mealsCooked: number
  stages: StageProgress[]
  /** Absent in some answers. */
  triedFoodIds?: string[]
  triedRecipeIds?: string[]
}

/**
 * The two id lists are wrapped in optional because some answers lack them; the counts and the
 * stages have no such allowance.
 */
const readProgress = fields({
  foodsTried: count,
  mealsCooked: count,
  stages: list(
    fields({
      id: identity,
      title: text,
      shortDescription: text,
      totalFoods: count,
      foodsTried: count,
      progress: count,
    }),
  ),
  triedFoodIds: optional(list(identity)),
  triedRecipeIds: optional(list(identity)),
})

export const progressApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getProgress: build.query<BabyProgress, { babyId: string }>({
      query: ({ babyId }) => path`/v3/progress/${babyId}`,
      transformResponse: readProgress,
      providesTags: ['Progress'],
    }),
  }),
})

export const { useGetProgressQuery } = progressApi
