/** For `initiate`: asks the service whatever is at hand. It joins a request that is under way, which `askNow` doesn't. */
export const forceRefetch = { forceRefetch: true, subscribe: false } as const
