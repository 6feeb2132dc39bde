/*
 * Adds to the shared slice a query for what a baby has tried so far, cached per baby id and tagged
 * so that writes can have it renewed.
 */
import { apiSlice } from './apiSlice'
import { path } from './path'

/** What a baby's badges are counted from. */
export type Milestones = { foodsTriedIds: string[]; foodTypesTried: string[]; allergensTried: string[] }

export const milestonesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMilestones: build.query<Milestones, string>({
      query: (babyId) => path`/v2/babies/${babyId}/milestones`,
      providesTags: ['Milestones'],
    }),
  }),
})

export const { useGetMilestonesQuery, useLazyGetMilestonesQuery } = milestonesApi
