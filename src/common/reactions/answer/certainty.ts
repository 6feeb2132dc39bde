import { askedAt } from '@/core/rest'
import { type RootState, store } from '@/core/store'
import { type Certainty, certaintyAt, nextChange, type Told } from './certaintyAt'
import { sleep } from './sleep'
import { foodsToCome, isPartial, isSilent, logsLookedAt, sourcesOf } from './sources'

type Answer = { error?: unknown; startedTimeStamp?: number }

/** `begun`: when a page began to wait. */
function toldOf(state: RootState, babyId: string, begun: number): Told[] {
  const { logs, skills, baby } = sourcesOf(state, babyId)
  const told = ({ startedTimeStamp = 0, error }: Answer, asked: number): Told => ({
    asked,
    awaited: Math.max(begun, startedTimeStamp),
    // The error stays until there is an answer, also while it is asked for again.
    hasFailed: state.ui.isOffline || error !== undefined,
  })
  const answers = [told(logs, logsLookedAt(state, babyId)), told(skills, askedAt(skills)), told(baby, askedAt(baby))]
  if (!isPartial(state, babyId)) return answers
  // No renewal tells what is in a food that nobody knows.
  return [...answers.slice(1), told(foodsToCome(state), 0)]
}

/** A baby of whom nothing is remembered, or not all, may react to everything. */
const isRemembered = (state: RootState, babyId: string): boolean => {
  const { skills, baby } = sourcesOf(state, babyId)
  return Boolean(state.openReactions.byBaby[babyId]?.open && !isPartial(state, babyId) && skills.data && baby.data)
}

/** How certain it is at this moment that a baby reacts to nothing else. */
export function certaintyOf(babyId: string, begun: number): Certainty {
  const state = store.getState()
  if (isSilent(state, babyId)) return 'refused'
  const certainty = certaintyAt(Date.now(), toldOf(state, babyId, begun), sleep.get())
  return certainty === 'certain' && !isRemembered(state, babyId) ? 'awaited' : certainty
}

/** Tells whenever the certainty may have changed: an answer has come, or one has grown too old. */
export function watchCertainty(babyId: string, begun: number, tell: () => void): () => void {
  let next = 0
  let timer: ReturnType<typeof setTimeout> | undefined
  const look = () => {
    const now = Date.now()
    const change = nextChange(now, toldOf(store.getState(), babyId, begun), sleep.get())
    if (change !== next) {
      clearTimeout(timer)
      next = change
      if (Number.isFinite(change)) timer = setTimeout(lookAnew, change - now)
    }
    tell()
  }
  const lookAnew = () => {
    next = 0
    look()
  }
  const stops = [store.subscribe(look), sleep.subscribe(look)]
  look()
  return () => {
    for (const stop of stops) stop()
    clearTimeout(timer)
  }
}
