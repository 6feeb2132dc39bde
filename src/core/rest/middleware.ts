import { apiSlice } from './apiSlice'
import { retryFailed } from './freshness/retryFailed'
import { keepingChanges } from './optimistic/keepingChanges'

/**
 * All that the cache needs of a store, in this order: behind the cache's own middleware `keepingChanges` hears of a write's
 * end before its answers are asked for anew, and so knows which of them were asked for too early.
 */
export const restMiddleware = [apiSlice.middleware, keepingChanges, retryFailed(apiSlice)] as const
