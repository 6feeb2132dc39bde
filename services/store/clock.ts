export type Clock = ReturnType<typeof createClock>

/** The server's clock. It runs with the machine's until it is fixed at a moment. */
export const createClock = () => {
  let fixed: Date | null = null
  let last = 0
  const now = () => (fixed ? new Date(fixed) : new Date())
  return {
    now,
    /** Later than any answer before, also on a fixed clock, so that it is never in doubt which of two writes came first. */
    next(): Date {
      last = Math.max(now().getTime(), last + 1)
      return new Date(last)
    },
    fix(moment: Date | null) {
      fixed = moment
      last = 0
    },
  }
}
