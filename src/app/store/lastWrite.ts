import type { Middleware } from '@reduxjs/toolkit'
import { apiSlice } from '@/core/rest'
import { actionsOf } from '@/core/rest/freshness/entries'
import { fastStorage } from '@/platform'

const WRITE = actionsOf(apiSlice.reducerPath, 'Mutation')
const NAME = 'lastWrite'
const UNDER_WAY = 'under way'

type WriteAction = { type: string; meta: { requestId: string; requestStatus: string } }

const isOfWrite = (action: unknown): action is WriteAction => String((action as WriteAction).type).startsWith(WRITE)

/**
 * Notes that something is being saved, and when that ended. The note is on the device before the request leaves: the app
 * may be closed at any moment.
 */
export const notingWrites: Middleware = () => {
  const underWay = new Set<string>()
  return (next) => (action) => {
    if (isOfWrite(action)) {
      const { requestId, requestStatus } = action.meta
      if (requestStatus === 'pending') underWay.add(requestId)
      else underWay.delete(requestId)
      fastStorage.saveString(NAME, underWay.size > 0 ? UNDER_WAY : String(Date.now()))
    }
    return next(action)
  }
}

/**
 * For a start: answers that speak for an earlier moment may not know what was saved. None does if the app was closed
 * while something was on its way, and maybe none where a full phone stored no note of it.
 */
export function takeLastWrite(): number {
  const noted = Number(fastStorage.getString(NAME) ?? UNDER_WAY)
  if (!Number.isNaN(noted)) return noted
  fastStorage.saveString(NAME, String(Date.now()))
  return Number.POSITIVE_INFINITY
}
