/*
 * Turns a seed name and an occasion into a whole state. The name picks a function in ROWS, which
 * builds the rows with their babies; seed then splits each row into an account that holds baby ids
 * and the babies themselves, keyed by id. The order of a row's babies becomes the order of the
 * account's babyIds.
 */
import { type Account, type Baby, newAccount, type Occasion, type State } from '../state/types'
import { leo, mia } from './demo'
import { max } from './heavy'
import { lia, nameless, noah } from './lia'
import { ada, ben, emil, fourBabies, teo, zoe } from './others'

export const SEEDS = ['default', 'empty', 'heavy'] as const
export type SeedName = (typeof SEEDS)[number]

/** Printed in the documentation: it opens demo data only. */
const PASSWORD = 'Morsella-1'

/**
 * The name becomes the account's key and the front of its email; the babies become ids. All other
 * fields go into newAccount as they are.
 */
type Row = { name: string; givenName: string; babies?: Baby[] } & Partial<Account>

const MOVE = { offerDismissed: false, bannerDismissed: false, canRollback: false, final: false, automatic: false }

const defaultRows = (at: Occasion): Row[] => [
  { name: 'demo', givenName: 'Ana', familyName: 'Rivera', babies: [mia(at), leo(at)] },
  { name: 'lia', givenName: 'Laura', familyName: 'Costa', wpId: '4711', babies: [lia(at), noah(at), nameless(at)] },
  { name: 'quiz', givenName: 'Quinn', babies: [zoe(at)] },
  { name: 'older', givenName: 'Olivia', babies: [ada(at), ben(at)] },
  { name: 'moved', givenName: 'Marco', babies: [teo(at)], move: { ...MOVE, canRollback: true } },
  { name: 'four', givenName: 'Flora', babies: fourBabies(at) },
  { name: 'end', givenName: 'Erika', babies: [emil(at)] },
  { name: 'fresh', givenName: 'Frida' },
  { name: 'reset', givenName: 'Rita', status: 'reset-required' },
  { name: 'force', givenName: 'Fabio', status: 'new-password-required' },
]

/**
 * Functions, not finished rows, so that the thousands of logs of the heavy baby are written only
 * when that seed is asked for.
 */
const ROWS: Record<SeedName, (at: Occasion) => Row[]> = {
  default: defaultRows,
  empty: () => [],
  heavy: (at) => [...defaultRows(at), { name: 'heavy', givenName: 'Hanna', babies: [max(at)] }],
}

/** All days count back from the occasion, so that "today" is always alive. */
export const seed = (name: SeedName, occasion: Occasion): State => {
  // Built once and read twice below, so that accounts and babies speak of the same ids.
  const rows = ROWS[name](occasion)
  return {
    settings: {
      timeZone: occasion.timeZone,
      tokenLifeSeconds: 3600,
      milestonesLagMs: 0,
      appVersion: { criticalUpdate: false, updateAvailable: false },
    },
    accounts: Object.fromEntries(
      rows.map(({ name: user, babies = [], ...account }) => [
        `user-${user}`,
        newAccount({
          email: `${user}@example.test`,
          password: PASSWORD,
          babyIds: babies.map(({ id }) => id),
          ...account,
        }),
      ]),
    ),
    babies: Object.fromEntries(rows.flatMap(({ babies = [] }) => babies.map((baby) => [baby.id, baby]))),
  }
}
