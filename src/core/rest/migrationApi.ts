import { apiSlice } from './apiSlice'
import { onceSaved } from './tags'

/** Whether the account is offered the current experience. What is absent counts as no. */
export type MigrationEligibility = {
  shouldShowCTA?: boolean
  shouldShowDismissBanner?: boolean
  /** "auto": the service has just moved the account by itself. */
  migrationAction?: string
  autoMigrationResult?: { success?: boolean }
  eligibleBabies?: {
    babyId: string
    /** The baby is on the current experience. */
    hasSkill?: boolean
    canRollback?: boolean
  }[]
}

const write = (step: string, body?: object) => ({ url: `/v3/tastara-migration/${step}`, method: 'POST', body })
const invalidatesTags = onceSaved(['MigrationEligibility'])

/** The move between the older experience and the current one. It always takes the account's babies together. */
export const migrationApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMigrationEligibility: build.query<MigrationEligibility, void>({
      query: () => '/v3/tastara-migration/eligibility',
      providesTags: ['MigrationEligibility'],
    }),
    dismissMigration: build.mutation<unknown, void>({ query: () => write('dismiss'), invalidatesTags }),
    dismissMigrationBanner: build.mutation<unknown, void>({ query: () => write('dismiss-banner'), invalidatesTags }),
    migrateBabies: build.mutation<unknown, { canNotRollback?: boolean }>({
      query: ({ canNotRollback = false }) => write('migrate', { canNotRollback }),
      invalidatesTags,
    }),
    rollbackBabies: build.mutation<unknown, void>({ query: () => write('rollback'), invalidatesTags }),
  }),
})

export const {
  useGetMigrationEligibilityQuery,
  useDismissMigrationMutation,
  useDismissMigrationBannerMutation,
  useMigrateBabiesMutation,
  useRollbackBabiesMutation,
} = migrationApi
