/*
 * Adds the requests about babies to the shared REST cache and exports their hooks. Queries label
 * their answers with tags and mutations name the tags they make stale: both lists carry "Babies",
 * a single record "Baby".
 */
import type { BabyRecord } from '@/model/babies'
import { apiSlice } from './apiSlice'
import { type BabyChanges, babyBody } from './babyBody'
import { path } from './path'
import { onceSaved } from './tags'

/**
 * As the service sends it: the name may be missing or null, and the colour lies inside a theme.
 */
type BabyAnswer = Omit<BabyRecord, 'name' | 'colour'> & { name?: string | null; theme?: { colour?: string } }

export const babiesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** The ids of the account's babies, in the service's order. */
    getBabies: build.query<string[], void>({
      query: () => '/v2/babies',
      providesTags: ['Babies'],
    }),
    getBabiesData: build.query<Pick<BabyRecord, 'id' | 'name' | 'dob'>[], void>({
      query: () => '/v2/babies/data',
      providesTags: ['Babies'],
    }),
    getBaby: build.query<BabyRecord, string>({
      query: (babyId) => path`/v2/babies/${babyId}`,
      // Runs before the answer is cached, so readers of the cache find a flat record in which name
      // and colour are always texts, empty where nothing was given.
      transformResponse: ({ theme, name, ...baby }: BabyAnswer) => ({
        ...baby,
        // Only blanks are no name either.
        name: name?.trim() ?? '',
        colour: theme?.colour ?? '',
      }),
      providesTags: ['Baby'],
    }),
    updateBaby: build.mutation<unknown, BabyChanges & { id: string }>({
      // The id goes into the address only; the remaining changes make up the body.
      query: ({ id, ...changes }) => ({ url: path`/v2/babies/${id}`, method: 'PUT', body: babyBody(changes) }),
      invalidatesTags: onceSaved(['Baby']),
    }),
    deleteBaby: build.mutation<unknown, string>({
      query: (babyId) => ({ url: path`/v2/babies/${babyId}`, method: 'DELETE', body: {} }),
      invalidatesTags: onceSaved(['Babies']),
    }),
  }),
})

export const {
  useGetBabiesQuery,
  useGetBabiesDataQuery,
  useGetBabyQuery,
  useLazyGetBabyQuery,
  useUpdateBabyMutation,
  useDeleteBabyMutation,
} = babiesApi
