/** For `initiate`: asks the service whatever is at hand, and keeps nobody waiting for later answers. */
export const forceRefetch = { forceRefetch: true, subscribe: false } as const
