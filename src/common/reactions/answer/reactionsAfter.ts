import { selectActiveBabyId, store } from '@/core/store'
import { type AllergenAnswer, answerFor } from '@/model/allergens'
import { answersOf } from './certainty'
import { selectReactions } from './knowledge'

/** Whether all that tells of reactions was asked for after a moment, and looked through; nothing as long as it is open. */
function outcome(babyId: string, moment: number): boolean | undefined {
  const state = store.getState()
  const { logs, skills, baby } = answersOf(state, babyId)
  const asked = [logs, skills, baby].filter(({ startedTimeStamp = 0 }) => startedTimeStamp >= moment)
  if (asked.some(({ status }) => status === 'rejected')) return false
  if (asked.length < 3 || asked.some(({ status }) => status !== 'fulfilled')) return undefined
  if (!skills.data?.babyAllergens) return false
  const sortedAt = state.openReactions.byBaby[babyId]?.asOf ?? 0
  return sortedAt >= (logs.fulfilledTimeStamp ?? 0) || undefined
}

/** Resolves once the store gives an answer. */
export const inStore = <Answer>(read: () => Answer | undefined) =>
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
): Promise<(allergens: readonly string[]) => AllergenAnswer> {
  const isCertain = await inStore(() =>
    selectActiveBabyId(store.getState()) === babyId ? outcome(babyId, moment) : undefined,
  )
  return (allergens) => answerFor(allergens, selectReactions(store.getState(), babyId), isCertain)
}
