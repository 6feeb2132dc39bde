import { askedAt } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { type AllergenAnswer, answerFor } from '@/model/allergens'
import { selectReactions } from './knowledge'
import { areReactionsTold, sourcesOf } from './sources'

/** Whoever signs in later is told nothing of this baby. */
const owner = () => store.getState().user.id

/** Whether all that tells of reactions was asked for after a moment, and looked through; undefined while that goes on. */
function isCertainSince(babyId: string, moment: number): boolean | undefined {
  const state = store.getState()
  const answers = Object.values(sourcesOf(state, babyId))
  const isRefused = answers.some(
    ({ status, startedTimeStamp = 0 }) => status === 'rejected' && startedTimeStamp >= moment,
  )
  if (isRefused) return false
  if (answers.some((answer) => askedAt(answer) < moment)) return undefined
  return areReactionsTold(state, babyId)
}

/** Resolves once the store gives an answer. */
export const onceInStore = <Answer>(read: () => Answer | undefined) =>
  new Promise<Answer>((resolve) => {
    const look = () => {
      const answer = read()
      if (answer === undefined) return
      stop()
      resolve(answer)
    }
    const stop = store.subscribe(look)
    look()
  })

/**
 * For praise: waits for the answers that a write renews anyway, those asked for after a moment, and tells what is known
 * of the baby's reactions by then. When one of them is refused, that is nothing. Answers are renewed for the active baby:
 * for another one it waits until that is in front.
 */
export async function reactionsAfter(
  babyId: string,
  moment: number,
): Promise<(allergens: readonly string[] | undefined) => AllergenAnswer> {
  const asker = owner()
  const isCertain = await onceInStore(() => {
    if (owner() !== asker) return false
    return selectActiveBabyId(store.getState()) === babyId ? isCertainSince(babyId, moment) : undefined
  })
  return (allergens) => answerFor(allergens, selectReactions(store.getState(), babyId), isCertain)
}
