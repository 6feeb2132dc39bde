/*
 * Fetches a baby's milestones through a cached query that takes the bare baby id and reads three
 * lists from the answer; its tag names no baby, so invalidating it reaches them all.
 */
import type { Milestones } from '@/model/milestones'
import { apiSlice } from '../apiSlice'
import { fields, identity, list } from '../gaps'
import { path } from '../path'

export const milestonesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMilestones: build.query<Milestones, string>({
      query: (babyId) => path`/v2/babies/${babyId}/milestones`,
      transformResponse: fields({
        foodsTriedIds: list(identity),
        foodTypesTried: list(identity),
        allergensTried: list(identity),
      }),
      providesTags: ['Milestones'],
    }),
  }),
})

export const { useGetMilestonesQuery } = milestonesApi
