import { apiSlice, type BabyChanges, babyBody, onceSaved, path } from '@/core/rest'

/** How far an allergen has been introduced to a baby. */
type AllergenProgress = 'done' | 'reported' | 'in-progress' | 'not-started'

/** The questionnaire's answers under the service's names; only these three are read again. */
export type OnboardingAnswers = {
  [answer: string]: unknown
  medical_concerns?: string[]
  current_screen?: string
  doctor_order?: string[]
}

export type ReadinessQuizAnswers = {
  head_and_neck_control?: 'yes' | 'no'
  sitting_ability?: 'yes' | 'sort_of' | 'no'
  reaching_and_grabbing?: 'yes' | 'no'
  interest_in_food?: 'yes' | 'no'
}

export type BabyRecord = {
  id: string
  /** Name and birth date are empty until a parent has given them. */
  name: string
  dob: string
  icon: string
  colour: string
  onboarding?: Record<string, unknown>
  allergens?: string[]
  dietary?: string[]
  /** By the allergen's name in lower case. */
  allergensProgress?: Record<string, AllergenProgress>
  retryAllergensAvailable?: string[]
  onboardingV2?: OnboardingAnswers
  readinessquiz?: ReadinessQuizAnswers
}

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
      transformResponse: ({ theme, name, ...baby }: BabyAnswer) => ({
        ...baby,
        // Only blanks are no name either.
        name: name?.trim() ?? '',
        colour: theme?.colour ?? '',
      }),
      providesTags: ['Baby'],
    }),
    updateBaby: build.mutation<unknown, BabyChanges & { id: string }>({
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
