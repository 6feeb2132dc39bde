/**
 * For `initiate`: asks the service whatever is at hand, and keeps nobody waiting for later answers. After a refusal the last
 * answer still stands beside the `error`, so look at that first, or `unwrap()` it.
 */
export const forceRefetch = { forceRefetch: true, subscribe: false } as const
