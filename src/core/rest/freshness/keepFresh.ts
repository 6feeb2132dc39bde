import type { AppDispatch, RootState } from '@/core/store'
import { apiSlice } from '../apiSlice'
import { FAMILY_TAGS } from '../tags'
import { entriesRead } from './entries'

/** In seconds. The same as for answers that a new page finds at hand. */
const A_WHILE = 60

/**
 * For what a parent looks at again after a while: the other parent may have changed it. What is shown stays until the new
 * answer is there.
 */
export const refetchShown =
  (read: ReadonlySet<string>) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { util } = apiSlice
    const isRead = entriesRead(util, dispatch)
    for (const { endpointName, originalArgs, queryCacheKey } of util.selectInvalidatedBy(getState(), FAMILY_TAGS)) {
      if (!read.has(endpointName) || !isRead(queryCacheKey)) continue
      dispatch(util.prefetch(endpointName as never, originalArgs as never, { ifOlderThan: A_WHILE }))
    }
  }

/** Whatever reads one of the first two depends on all three. The third is asked for by every page, if only for a name. */
const REACTIONS = ['getCurrentSkills', 'getLogsForBaby', 'getBaby']
const TELLS_OF_REACTIONS = REACTIONS.slice(0, 2)

/** What pages propose of path and plan. */
const PROPOSED = ['getCurrentOrvantaItem', 'getMealPlan', 'getMealPlanRecipesForHome']

/** Looked at every 5 s, they are asked for every 45 s at the latest: even on a slow line nothing older than a minute shows. */
const YOUNG = 40_000

/**
 * For the page in front: what it shows of reactions, path and plan follows the other parent without a touch. An answer that
 * is on its way isn't asked for twice, and what failed is asked for by itself.
 */
export const keepFresh =
  (read: ReadonlySet<string>) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { ui, api } = getState()
    const isReader = TELLS_OF_REACTIONS.some((name) => read.has(name))
    const wanted = [...(isReader ? REACTIONS : []), ...PROPOSED.filter((name) => read.has(name))]
    if (ui.isOffline || wanted.length === 0) return
    const { util } = apiSlice
    const isRead = entriesRead(util, dispatch)
    for (const [queryCacheKey, query] of Object.entries(api.queries)) {
      if (query?.status !== 'fulfilled' || !wanted.includes(query.endpointName ?? '')) continue
      // One from the future was asked for before the clock was set back.
      const isYoung = Math.abs(Date.now() - query.startedTimeStamp) < YOUNG
      if (isYoung || !isRead(queryCacheKey)) continue
      dispatch(util.prefetch(query.endpointName as never, query.originalArgs as never, { force: true }))
    }
  }
