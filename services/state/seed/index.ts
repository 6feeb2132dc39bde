/*
 * Gives a small state of one account with one baby, who is born at the very moment of the
 * occasion.
 */
import { newAccount, newBaby, type Occasion, type State } from '../types'

export const SEEDS = ['default', 'empty', 'heavy'] as const
export type SeedName = (typeof SEEDS)[number]

/**
 * The name is not read: each seed gives this state. The baby's id must agree in all its places.
 */
export const seed = (_name: SeedName, { now, timeZone }: Occasion): State => ({
  settings: {
    timeZone,
    tokenLifeSeconds: 3600,
    milestonesLagMs: 0,
    appVersion: { criticalUpdate: false, updateAvailable: false },
  },
  accounts: {
    'user-demo': newAccount({
      email: 'demo@example.test',
      password: 'Morsella-1',
      givenName: 'Ana',
      babyIds: ['baby-mia'],
    }),
  },
  babies: { 'baby-mia': newBaby('baby-mia', { name: 'Mia', dob: now.toISOString() }, now) },
})
