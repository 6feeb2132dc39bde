import type { OnboardingAnswersUpdate } from '@/model/babies'
import { apiSlice } from '../apiSlice'
import { identity, list } from '../gaps'
import { path } from '../path'
import { onceSaved } from '../tags'

export const onboardingV3Api = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    updateOnboarding: build.mutation<unknown, { babyId: string; data: OnboardingAnswersUpdate }>({
      query: ({ babyId, data }) => ({
        url: path`/v3/babies/${babyId}/onboarding`,
        method: 'POST',
        body: data,
        ifLost: 'repeat',
      }),
      invalidatesTags: onceSaved(['Baby', 'Babies']),
    }),
  }),
})

/** One answer at a time. */
export type ReadinessAnswer =
  | { headAndNeckControl: 'yes' | 'no' }
  | { sittingAbility: 'yes' | 'sort_of' | 'no' }
  | { reachingAndGrabbing: 'yes' | 'no' }
  | { interestInFood: 'yes' | 'no' }

export const readinessQuizApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    updateReadinessQuiz: build.mutation<unknown, { babyId: string; body: ReadinessAnswer }>({
      query: ({ babyId, body }) => ({
        url: path`/v3/babies/${babyId}/readiness-quiz`,
        method: 'POST',
        body,
        ifLost: 'repeat',
      }),
      // What a baby can't do yet decides which articles come first.
      invalidatesTags: onceSaved(['Baby', 'Babies', 'ReadinessQuiz', 'GetReadyArticles']),
    }),
    /** Ids of the articles that help a baby get ready, in the order in which they are to be read. */
    getReadyArticles: build.query<string[], string>({
      query: (babyId) => path`/v3/babies/${babyId}/readiness-quiz/get-ready-articles`,
      transformResponse: (answer: { data?: { articles?: unknown } | null }) => list(identity)(answer.data?.articles),
      providesTags: ['GetReadyArticles'],
    }),
  }),
})

export const { useUpdateReadinessQuizMutation, useGetReadyArticlesQuery } = readinessQuizApi
