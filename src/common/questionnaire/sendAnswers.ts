import { Mutex } from 'async-mutex'
import { isGone, keepRetrying, onboardingV3Api } from '@/core/rest'
import { persistor, store } from '@/core/store'
import type { OnboardingAnswersUpdate } from '@/model/babies'
import { withTimeout } from '@/platform'
import { answersKept, answersLetGo, type KeptAnswers, selectKeptAnswers } from './keptAnswers'

const turn = new Mutex()
let stopRepeating: (() => void) | undefined

/** The questionnaire goes on after so many milliseconds, whether a slow service has answered or not. */
const PATIENCE = 2000

/** Answers that are given meanwhile go out with the next try. */
async function isSent(kept: KeptAnswers): Promise<boolean> {
  const { babyId, data } = kept
  const { error } = await store.dispatch(
    onboardingV3Api.endpoints.updateOnboarding.initiate({ babyId, data }, { track: false }),
  )
  // Nobody asks about a baby that has been deleted.
  if (error && !isGone(error)) return false
  if (selectKeptAnswers(store.getState()).includes(kept)) store.dispatch(answersLetGo(babyId))
  return true
}

/** One at a time, or a late answer would bring an earlier screen back. */
const sendAll = () =>
  turn.runExclusive(async () => {
    let areAllSent = true
    for (const kept of selectKeptAnswers(store.getState())) areAllSent = (await isSent(kept)) && areAllSent
    if (areAllSent) {
      stopRepeating?.()
      stopRepeating = undefined
    }
    return areAllSent
  })

/** Sends what is kept, each to its own baby, until the service has it. Answers once the first try has ended. */
export async function sendAnswers(): Promise<void> {
  if (!(await sendAll())) stopRepeating ??= keepRetrying(sendAll)
}

/** Keeps answers until they are stored, and sends them. */
export async function saveAnswers({ babyId, data }: { babyId: string; data: OnboardingAnswersUpdate }): Promise<void> {
  store.dispatch(answersKept({ babyId, owner: store.getState().user.id, data }))
  await persistor.written()
  await withTimeout(sendAnswers(), PATIENCE).catch(() => {})
}
