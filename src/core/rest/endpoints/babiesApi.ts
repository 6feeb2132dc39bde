import type { BabyRecord } from '@/model/babies'
import { apiSlice } from '../apiSlice'
import { fields, identity, list, optional, text, wholeAnswer } from '../gaps'
import { path } from '../path'
import { allergenTags, onceSaved, type Tag } from '../tags'
import { type BabyChanges, babyBody } from './babyBody'

/** What a parent hasn't declared is missing or null. */
const readBaby = fields({
  id: text,
  name: text,
  dob: text,
  icon: text,
  allergens: optional(list(identity)),
  dietary: optional(list(identity)),
  readinessquiz: optional(fields({})),
  theme: fields({ colour: text }),
})

type BabyEdit = BabyChanges & { id: string }

/** Both paths offer foods and meals by a baby's allergies, diet and age. */
const editTags = ({ id, allergens, dietary, dob }: BabyEdit): Tag[] => [
  'Baby',
  'Babies',
  ...(allergens || dietary || dob ? [...allergenTags({ babyId: id }), 'OrvantaCurrentItem' as const] : []),
]

export const babiesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** The ids of the account's babies, in the service's order. */
    getBabies: build.query<string[], void>({
      query: () => '/v2/babies',
      transformResponse: wholeAnswer(identity),
      providesTags: ['Babies'],
    }),
    getBabiesData: build.query<Pick<BabyRecord, 'id' | 'name' | 'dob'>[], void>({
      query: () => '/v2/babies/data',
      transformResponse: wholeAnswer(fields({ id: identity, name: text, dob: text })),
      providesTags: ['Babies'],
    }),
    getBaby: build.query<BabyRecord, string>({
      query: (babyId) => path`/v2/babies/${babyId}`,
      transformResponse: (answer) => {
        // A record that isn't there declares nothing either.
        if (!answer) throw new Error('The answer has no baby')
        const { theme, name, ...baby } = readBaby(answer)
        // Only blanks are no name either.
        return { ...baby, name: name.trim(), colour: theme.colour }
      },
      providesTags: ['Baby'],
    }),
    /** Takes only what was changed: the other parent may be changing the rest. */
    updateBaby: build.mutation<unknown, BabyEdit>({
      query: ({ id, ...changes }) => ({ url: path`/v2/babies/${id}`, method: 'PUT', body: babyBody(changes) }),
      invalidatesTags: onceSaved(editTags),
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
  useUpdateBabyMutation,
  useDeleteBabyMutation,
} = babiesApi
