import { Mutex } from 'async-mutex'
import { isGone, keepRetrying, onboardingV3Api } from '@/core/rest'
import { persistor, store } from '@/core/store'
import type { OnboardingAnswersUpdate } from '@/model/babies'
import { answersKept, answersLetGo, type KeptAnswers, selectKeptAnswers } from './keptAnswers'

const turn = new Mutex()
let stopRepeating: (() => void) | undefined

type Refusals = ReadonlyMap<string, unknown>

/** Answers that are given meanwhile go out with the next try. */
async function send(kept: KeptAnswers): Promise<unknown> {
  const { babyId, data } = kept
  const { error } = await store.dispatch(
    onboardingV3Api.endpoints.updateOnboarding.initiate({ babyId, data }, { track: false }),
  )
  // Nobody asks about a baby that has been deleted.
  if (error && !isGone(error)) return error
  if (selectKeptAnswers(store.getState()).includes(kept)) store.dispatch(answersLetGo(babyId))
  return undefined
}

/** One at a time, or a late answer would bring an earlier screen back. */
const sendAll = () =>
  turn.runExclusive(async (): Promise<Refusals> => {
    const refusals = new Map<string, unknown>()
    for (const kept of selectKeptAnswers(store.getState())) {
      const error = await send(kept)
      if (error) refusals.set(kept.babyId, error)
    }
    if (refusals.size === 0) {
      stopRepeating?.()
      stopRepeating = undefined
    }
    return refusals
  })

/** Sends what is kept, each to its own baby, until the service has it. Answers once the first try has ended. */
export async function sendAnswers(): Promise<Refusals> {
  const refusals = await sendAll()
  if (refusals.size > 0) stopRepeating ??= keepRetrying(sendAll)
  return refusals
}

/** Keeps answers until they are stored, and sends them. */
export async function saveAnswers({ babyId, data }: { babyId: string; data: OnboardingAnswersUpdate }) {
  store.dispatch(answersKept({ babyId, owner: store.getState().user.id, data }))
  await persistor.written()
  return { error: (await sendAnswers()).get(babyId) }
}
