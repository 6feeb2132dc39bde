/** For a link that is a line of its own: it answers on 44 points and takes no more room than its words. */
export const fingerHigh = { paddingVertical: 12, marginVertical: -12 } as const
