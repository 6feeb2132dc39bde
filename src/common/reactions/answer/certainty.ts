import { AppState } from 'react-native'
import { askedAt, isLost } from '@/core/rest'
import { type RootState, store } from '@/core/store'
import { isPartial, isSilent, logsLookedAt, sourcesOf } from './sources'

/** How long an answer holds. The page in front renews it in time. */
const YOUNG = 60_000

/** What the device last knew holds while a late renewal is waited for, but no longer than that. */
export const PATIENCE = 5000

/** Nobody renews anything, and nobody looks, while the app is asleep: what is late counts from when it wakes up. */
let awakeSince = Date.now()
AppState.addEventListener('change', (state) => {
  if (state !== 'background') awakeSince = Date.now()
})

type Answer = { status: string; error?: unknown; startedTimeStamp?: number }

/** When the renewal that is under way was asked for. One that follows a failed one buys no more time. */
const renewedSince = ({ status, error, startedTimeStamp = 0 }: Answer) =>
  status === 'pending' && error === undefined ? startedTimeStamp : 0

const isRefused = ({ error }: Answer) => error !== undefined && !isLost(error)

/** Until when what is known of a baby's reactions holds; 0 when something was refused. `begun`: when a page began to wait. */
function holdsUntil(state: RootState, babyId: string, begun: number): number {
  const { logs, skills, baby } = sourcesOf(state, babyId)
  const answers: Answer[] = [logs, skills, baby]
  if (isSilent(state, babyId) || answers.some(isRefused)) return 0
  const asked = [logsLookedAt(state, babyId), askedAt(skills), askedAt(baby)]
  const end = Math.min(...asked) + YOUNG
  // No renewal tells what is in a food that nobody knows.
  const renewals = isPartial(state, babyId) ? [] : answers.map(renewedSince)
  // Without a connection there is nothing to wait for.
  return state.ui.isOffline ? end : Math.max(end, Math.max(begun, awakeSince, ...renewals) + PATIENCE)
}

/** A baby of whom nothing is remembered, or not all, may react to everything. */
const isRemembered = (state: RootState, babyId: string): boolean => {
  const { skills, baby } = sourcesOf(state, babyId)
  return Boolean(state.openReactions.byBaby[babyId]?.open && !isPartial(state, babyId) && skills.data && baby.data)
}

/** "awaited": the answers are still to come, and it is too early to tell the parent. */
export type Certainty = 'certain' | 'awaited' | 'late' | 'refused'

/** How certain it is at this moment that a baby reacts to nothing else. */
export function certaintyOf(babyId: string, begun: number): Certainty {
  const state = store.getState()
  const until = holdsUntil(state, babyId, begun)
  if (until === 0) return 'refused'
  if (until <= Date.now()) return state.ui.isOffline ? 'refused' : 'late'
  return isRemembered(state, babyId) ? 'certain' : 'awaited'
}

/** Tells whenever the certainty may have changed: an answer has come, or one has grown too old. */
export function watchCertainty(babyId: string, begun: number, tell: () => void): () => void {
  let end = 0
  let timer: ReturnType<typeof setTimeout> | undefined
  const look = () => {
    const until = holdsUntil(store.getState(), babyId, begun)
    if (until !== end) {
      clearTimeout(timer)
      end = until
      if (until > Date.now()) timer = setTimeout(tell, until - Date.now() + 1)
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
