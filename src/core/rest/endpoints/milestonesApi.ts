import type { Milestones } from '@/model/milestones'
import { apiSlice } from '../apiSlice'
import { path } from '../path'

export const milestonesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMilestones: build.query<Milestones, string>({
      query: (babyId) => path`/v2/babies/${babyId}/milestones`,
      providesTags: ['Milestones'],
    }),
  }),
})

export const { useGetMilestonesQuery } = milestonesApi
