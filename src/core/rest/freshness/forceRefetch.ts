/** For `initiate`: asks the service whatever is at hand. It joins a request that is under way, which `askNow` doesn't. */
export const forceRefetch = {
  forceRefetch: true,
  subscribe: false,
  // An old answer that nobody looks at is dropped after a while, and without this the request for the next one with it.
  retainFor: 1,
} as const
