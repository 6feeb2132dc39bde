import { weakMapMemoize } from '@reduxjs/toolkit'
import { askedAt, askNow, babiesApi, stagesApi, trackerApi } from '@/core/rest'
import { type RootState, store } from '@/core/store'

const { getLogsForBaby } = trackerApi.endpoints
const { getCurrentSkills } = stagesApi.endpoints
const { getBaby } = babiesApi.endpoints

const selectorsOf = weakMapMemoize((babyId: string) => ({
  logs: getLogsForBaby.select(babyId),
  skills: getCurrentSkills.select({ babyId }),
  baby: getBaby.select(babyId),
}))

/** The endpoints whose answers tell what a baby reacts to. */
export const SOURCES = ['getLogsForBaby', 'getCurrentSkills', 'getBaby'] as const

/** What the cache holds of those answers. */
export const sourcesOf = (state: RootState, babyId: string) => {
  const { logs, skills, baby } = selectorsOf(babyId)
  return { logs: logs(state), skills: skills(state), baby: baby(state) }
}

/** Answers are taken as they come: one that says nothing of allergies or logs doesn't say that there are none. */
export function isSilent(state: RootState, babyId: string): boolean {
  const { logs, skills, baby } = sourcesOf(state, babyId)
  const areAllergiesMissing = skills.data && !skills.data.babyAllergens && baby.data && !baby.data.allergensProgress
  return logs.data?.isSilent === true || areAllergiesMissing === true
}

export const refetchReactions = (babyId: string, since?: number) =>
  Promise.all([
    store.dispatch(askNow(getLogsForBaby, babyId, since)),
    store.dispatch(askNow(getCurrentSkills, { babyId }, since)),
    store.dispatch(askNow(getBaby, babyId, since)),
  ])

/** Whether the baby has reacted to something of which nobody knows yet what is in it. */
export const isPartial = (state: RootState, babyId: string): boolean =>
  state.openReactions.byBaby[babyId]?.isPartial === true

/** They tell what is in the foods that were logged. */
const TELL_OF_FOODS = ['foodsByIds', 'allergenFreeOfPages']

/** When they were last asked, and what is refused. */
export function foodsToCome({ cachedSearchApi }: RootState) {
  const queries = Object.values(cachedSearchApi.queries).flatMap((query) =>
    query && TELL_OF_FOODS.includes(query.endpointName ?? '') && query.status !== 'fulfilled' ? query : [],
  )
  return {
    startedTimeStamp: Math.max(0, ...queries.map(({ startedTimeStamp = 0 }) => startedTimeStamp)),
    error: queries.find(({ error }) => error !== undefined)?.error,
  }
}

/** The moment for which the logs speak that have been looked through; 0 while something in them is still unknown. */
export const logsLookedAt = (state: RootState, babyId: string): number =>
  isPartial(state, babyId) ? 0 : (state.openReactions.byBaby[babyId]?.asOf ?? 0)

/** The moment for which the known allergies speak. */
export const allergiesAskedAt = (state: RootState, babyId: string): number => {
  const { skills, baby } = sourcesOf(state, babyId)
  return Math.min(askedAt(skills), askedAt(baby))
}

/**
 * Whether the answers in the cache tell the baby's reactions; undefined until their logs have been looked through, and
 * compared with their allergies.
 */
export function areReactionsTold(state: RootState, babyId: string): boolean | undefined {
  if (isSilent(state, babyId)) return false
  const isSorted =
    logsLookedAt(state, babyId) === askedAt(sourcesOf(state, babyId).logs) &&
    state.openReactions.byBaby[babyId]?.allergiesAsOf === allergiesAskedAt(state, babyId)
  return isSorted || undefined
}
