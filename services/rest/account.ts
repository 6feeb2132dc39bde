/*
 * Registers the calls that work without a token and the account's move between versions v2 and v3
 * of its babies. The progress of the move is kept in `move` on the account, while the version
 * stands on each baby, so a change of version touches both. Migrating decides whether
 * `canRollback` is set, and rolling back depends on it.
 */
import type { FastifyInstance } from 'fastify'
import { z } from 'zod'
import type { Context } from '../context'
import type { Account, Baby } from '../state/types'
import { anyBody, HttpError, parseBody, type Routes } from './routes'

const Referral = z.object({ referredUserId: z.string(), referrerUserId: z.string() })

/** The only calls that need no token. */
export const publicCalls = (app: FastifyInstance, context: Context) => {
  app.get('/v1/app/:platform/versions/:version/check', async () => context.state.settings.appVersion)

  app.post('/v3/referral', async (request) => {
    const { referredUserId, referrerUserId } = parseBody(Referral, request.body)
    const { accounts } = context.state
    const referred = accounts[referredUserId]
    // A refusal is an ordinary answer with `success: false`, not an error. A referrer once set is
    // never replaced, so repeating a successful call is refused too.
    if (referredUserId === referrerUserId || !referred || !accounts[referrerUserId] || referred.referredBy) {
      return { success: false }
    }
    context.change(() => Object.assign(referred, { referredBy: referrerUserId }))
    return { success: true }
  })
}

/** The account's way from the older experience to the current one, and back. */
export const account = ({ forAccount }: Routes, context: Context) => {
  forAccount.get('/v1/flags/:userId', () => ({}))

  // An id without a baby is dropped, since an empty list adds nothing to the result.
  const babiesOf = ({ babyIds }: Account): Baby[] => babyIds.flatMap((id) => context.state.babies[id] ?? [])

  const moveAll = (owner: Account, orvantaVersion: Baby['orvantaVersion']) => {
    for (const baby of babiesOf(owner))
      context.changeBaby(baby.id, (changed) => Object.assign(changed, { orvantaVersion }))
  }

  forAccount.get('/v3/tastara-migration/eligibility', ({ user: { account: owner } }) => {
    const { move } = owner
    // Taken before the flag is cleared, because the answer still needs it. This GET changes state:
    // the first call reports "auto", the next one "none".
    const movesNow = move.automatic
    if (movesNow) {
      moveAll(owner, 'v3')
      context.change(() => Object.assign(move, { automatic: false }))
    }
    // Read after the move, so babies that were just moved count as v3 and no offer is shown for
    // them.
    const babies = babiesOf(owner)
    const hasOlder = babies.some(({ orvantaVersion }) => orvantaVersion === 'v2')
    return {
      shouldShowCTA: hasOlder && !move.offerDismissed,
      shouldShowDismissBanner: hasOlder && !move.bannerDismissed,
      migrationAction: movesNow ? 'auto' : 'none',
      autoMigrationResult: { success: movesNow },
      eligibleBabies: babies.map(({ id, orvantaVersion }) => ({
        babyId: id,
        hasSkill: orvantaVersion === 'v3',
        canRollback: move.canRollback,
      })),
    }
  })

  forAccount.write('POST', '/v3/tastara-migration/dismiss', anyBody, ({ user }) => {
    user.account.move.offerDismissed = true
  })

  forAccount.write('POST', '/v3/tastara-migration/dismiss-banner', anyBody, ({ user }) => {
    user.account.move.bannerDismissed = true
  })

  forAccount.write(
    'POST',
    '/v3/tastara-migration/migrate',
    z.object({ canNotRollback: z.boolean().default(false) }),
    ({ user: { account: owner }, body: { canNotRollback } }) => {
      // Once final, always final: a later call with `canNotRollback: false` does not bring the way
      // back.
      const final = owner.move.final || canNotRollback
      Object.assign(owner.move, { final, canRollback: !final })
      moveAll(owner, 'v3')
    },
  )

  forAccount.write('POST', '/v3/tastara-migration/rollback', anyBody, ({ user: { account: owner } }) => {
    // Works once per migration, as the next line clears the flag. The offer stays dismissed
    // although the babies are v2 again.
    if (!owner.move.canRollback) throw new HttpError(409, 'There is no way back.')
    Object.assign(owner.move, { canRollback: false, offerDismissed: true })
    moveAll(owner, 'v2')
  })
}
