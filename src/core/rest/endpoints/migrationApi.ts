import { apiSlice } from '../apiSlice'
import { fields, identity, list, optional } from '../gaps'
import { foundIn, type RestRequest } from '../lost-answers/ifLost'
import { EXPERIENCE_TAGS, onceSaved } from '../tags'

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

const ELIGIBILITY = '/v3/tastara-migration/eligibility'

const write = (step: string, body?: object) => ({ url: `/v3/tastara-migration/${step}`, method: 'POST', body })
const answersOffer = onceSaved(['MigrationEligibility'])

/** Where all babies are tells whether a move was made. */
const move = (step: string, isToCurrent: boolean, body?: object): RestRequest => ({
  ...write(step, body),
  ifLost: foundIn(ELIGIBILITY, ({ eligibleBabies }: MigrationEligibility) =>
    eligibleBabies?.every(({ hasSkill = false }) => hasSkill === isToCurrent) ? {} : undefined,
  ),
})
const movesBabies = onceSaved(EXPERIENCE_TAGS)

/** The move between the older experience and the current one. It always takes the account's babies together. */
export const migrationApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMigrationEligibility: build.query<MigrationEligibility, void>({
      query: () => ELIGIBILITY,
      transformResponse: fields({ eligibleBabies: optional(list(fields({ babyId: identity }))) }),
      providesTags: ['MigrationEligibility'],
    }),
    dismissMigration: build.mutation<unknown, void>({ query: () => write('dismiss'), invalidatesTags: answersOffer }),
    dismissMigrationBanner: build.mutation<unknown, void>({
      query: () => write('dismiss-banner'),
      invalidatesTags: answersOffer,
    }),
    migrateBabies: build.mutation<unknown, { canNotRollback?: boolean }>({
      query: ({ canNotRollback = false }) => move('migrate', true, { canNotRollback }),
      invalidatesTags: movesBabies,
    }),
    rollbackBabies: build.mutation<unknown, void>({
      query: () => move('rollback', false),
      invalidatesTags: movesBabies,
    }),
  }),
})

export const {
  useGetMigrationEligibilityQuery,
  useLazyGetMigrationEligibilityQuery,
  useDismissMigrationMutation,
  useDismissMigrationBannerMutation,
} = migrationApi
