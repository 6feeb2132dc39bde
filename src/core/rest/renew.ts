import type { AppDispatch, RootState } from '@/core/store'
import { apiSlice } from './apiSlice'
import { FAMILY_TAGS } from './tags'

/** In seconds. The same as for answers that a new page finds at hand. */
const A_WHILE = 60

/**
 * For what a parent looks at again after a while: the other parent may have changed it. What is shown stays until the new
 * answer is there.
 */
export const renew =
  (asked: ReadonlySet<string>) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { util } = apiSlice
    const shown = dispatch(util.getMiddlewareState())
    for (const { endpointName, originalArgs, queryCacheKey } of util.selectInvalidatedBy(getState(), FAMILY_TAGS)) {
      if (!asked.has(endpointName) || !shown?.getSubscriptionCount(queryCacheKey)) continue
      dispatch(util.prefetch(endpointName as never, originalArgs as never, { ifOlderThan: A_WHILE }))
    }
  }

/** What pages propose of path and plan, and all that may speak against it. */
const PATH: readonly (string | undefined)[] = [
  'getBaby',
  'getCurrentOrvantaItem',
  'getCurrentSkills',
  'getLogsForBaby',
  'getMealPlan',
  'getMealPlanRecipesForHome',
]

/** Looked at every 5 s, the path is asked for every 45 s at the latest: even on a slow line nothing older than a minute shows. */
const PATH_AGE = 40_000

/** For a page that stays open. An answer that is on its way isn't asked for twice, and what failed is asked for by itself. */
export const renewPath =
  (age = PATH_AGE) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { util } = apiSlice
    const shown = dispatch(util.getMiddlewareState())
    for (const [queryCacheKey, query] of Object.entries(getState().api.queries)) {
      if (query?.status !== 'fulfilled' || !PATH.includes(query.endpointName)) continue
      if (Date.now() - query.startedTimeStamp < age || !shown?.getSubscriptionCount(queryCacheKey)) continue
      dispatch(util.prefetch(query.endpointName as never, query.originalArgs as never, { force: true }))
    }
  }
