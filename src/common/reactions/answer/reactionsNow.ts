import { askedAt } from '@/core/rest'
import { store } from '@/core/store'
import { inTime, LATE_PATIENCE_MS } from '@/platform'
import { type Knowledge, selectReactions } from './knowledge'
import { inStore, outcome } from './reactionsAfter'
import { askForAll, sourcesOf } from './sources'

/** A parent who confirms one thing after another doesn't wait each time. */
const A_MOMENT = 3000

const isOld = (babyId: string, moment: number) =>
  Object.values(sourcesOf(store.getState(), babyId)).some((answer) => askedAt(answer) < moment)

async function isKnownNow(babyId: string): Promise<boolean> {
  const moment = Date.now() - A_MOMENT
  if (isOld(babyId, moment)) await askForAll(babyId)
  // What was on its way already may have been asked for long before.
  if (isOld(babyId, moment)) await askForAll(babyId)
  return inStore(() => outcome(babyId, moment))
}

/**
 * For a write that would do harm after a reaction: asks for all that tells of reactions, and answers what stands against
 * which allergen at this moment. Nothing when nobody can tell in time. The baby's `ReactionKeeper` has to be there.
 */
export async function reactionsNow(babyId: string, patience = LATE_PATIENCE_MS): Promise<Knowledge | undefined> {
  const isKnown = await inTime(isKnownNow(babyId), patience).catch(() => false)
  return isKnown ? selectReactions(store.getState(), babyId) : undefined
}
