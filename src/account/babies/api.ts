import { apiSlice, path } from '@/core/rest'

export type BabyRecord = { id: string; name: string; dob: string; icon: string; colour: string }

export const babiesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBabies: build.query<string[], void>({ query: () => '/v2/babies', providesTags: ['Babies'] }),
    getBaby: build.query<BabyRecord, { babyId: string }>({
      query: ({ babyId }) => path`/v2/babies/${babyId}`,
      providesTags: ['Baby'],
    }),
  }),
})

export const { useGetBabiesQuery, useGetBabyQuery } = babiesApi
