import { askedAt } from '@/core/rest'
import { store } from '@/core/store'
import { LATE_PATIENCE_MS, withTimeout } from '@/platform'
import { lookAfter } from '../open/lookedAfter'
import { type Knowledge, selectReactions } from './knowledge'
import { onceInStore } from './reactionsAfter'
import { areReactionsTold, refetchReactions, sourcesOf } from './sources'

const isOld = (babyId: string, since: number) =>
  Object.values(sourcesOf(store.getState(), babyId)).some((answer) => askedAt(answer) < since)

async function isKnownSince(babyId: string, since: number | undefined, end: number): Promise<boolean> {
  if (since === undefined || isOld(babyId, since)) {
    const answers = await refetchReactions(babyId, since)
    if (answers.some(({ error }) => error)) return false
  }
  // Nobody listens any more once it took too long.
  return onceInStore(() => (Date.now() > end ? false : areReactionsTold(store.getState(), babyId)))
}

interface Options {
  /** Answers that were asked for later will do: after a write they are on their way by themselves. */
  since?: number
  patience?: number
}

/**
 * For a write that would do harm after a reaction: asks for all that tells of reactions, and answers what stands against
 * which allergen at this moment. Nothing when nobody can tell in time.
 */
export async function reactionsNow(
  babyId: string,
  { since, patience = LATE_PATIENCE_MS }: Options = {},
): Promise<Knowledge | undefined> {
  const stopLooking = lookAfter(babyId)
  const isKnown = await withTimeout(isKnownSince(babyId, since, Date.now() + patience), patience).catch(() => false)
  stopLooking()
  return isKnown ? selectReactions(store.getState(), babyId) : undefined
}
