import { askedAt } from '@/core/rest'
import { type RootState, store } from '@/core/store'
import { areSorted, isSilent, sourcesOf } from './sources'

/** What the device last knew holds while it is asked for anew, but no longer than that. */
const PATIENCE = 5000

/** Answers that young hold all the same. Pages that stay open renew them in time: on a slow line the strip would come and go. */
const STILL_YOUNG = 60_000

const thisRun = Date.now()

const FOR_GOOD = Number.POSITIVE_INFINITY

type Answer = { status: string; error?: unknown; startedTimeStamp?: number; fulfilledTimeStamp?: number }

/** Nobody may have asked yet since the app was started: then it counts from when a page began to wait. */
function endOf(answer: Answer, begun: number, hasChanged: boolean): number {
  const { status, error, startedTimeStamp = 0, fulfilledTimeStamp = 0 } = answer
  if (error) return 0
  const isUnderWay = status === 'pending'
  if (!isUnderWay && fulfilledTimeStamp >= thisRun) return FOR_GOOD
  const since = isUnderWay ? startedTimeStamp : begun
  return Math.max(since + PATIENCE, hasChanged ? 0 : askedAt(answer) + STILL_YOUNG)
}

/** Until when what is known of a baby's reactions holds; 0 when something was refused. */
function holdsUntil(state: RootState, babyId: string, begun: number): number {
  const { logs, skills, baby } = sourcesOf(state, babyId)
  if (isSilent(state, babyId)) return 0
  // What this phone has just stored is asked for because nobody knows yet what it changes.
  const hasChanged = state.openReactions.saved?.babyId === babyId
  return Math.min(
    areSorted(state, babyId) ? FOR_GOOD : (logs.fulfilledTimeStamp ?? 0) + PATIENCE,
    ...[logs, skills, baby].map((answer) => endOf(answer, begun, hasChanged)),
  )
}

/** A baby of whom nothing is remembered may react to everything. */
const isRemembered = (state: RootState, babyId: string): boolean => {
  const { skills, baby } = sourcesOf(state, babyId)
  return Boolean(state.openReactions.byBaby[babyId]?.open && skills.data && baby.data)
}

/** "asked": nothing is known yet, and it is too early to say so. */
export type Certainty = 'certain' | 'asked' | 'late' | 'refused'

/** How certain it is at this moment that a baby reacts to nothing else. */
export function certaintyOf(babyId: string, begun: number): Certainty {
  const state = store.getState()
  const until = holdsUntil(state, babyId, begun)
  if (until === 0) return 'refused'
  if (until <= Date.now()) return 'late'
  return isRemembered(state, babyId) ? 'certain' : 'asked'
}

/** Tells whenever that may have changed: by an answer, or by the time that one lets itself be waited for. */
export function watchCertainty(babyId: string, begun: number, tell: () => void): () => void {
  let end = FOR_GOOD
  let timer: ReturnType<typeof setTimeout> | undefined
  const look = () => {
    const until = holdsUntil(store.getState(), babyId, begun)
    if (until !== end) {
      clearTimeout(timer)
      end = until
      if (until > Date.now() && until !== FOR_GOOD) timer = setTimeout(tell, until - Date.now() + 1)
    }
    tell()
  }
  const stop = store.subscribe(look)
  look()
  return () => {
    stop()
    clearTimeout(timer)
  }
}
